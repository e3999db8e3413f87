import { type Garment, materialOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { advise } from '../acts/advice';
import { thingsInMind, thingsPointedAt } from '../pointedAt';
import { topicOf } from '../reading/read';
import { nameOf } from '../script';
import { garmentsOfThing } from '../shown';
import { mentions } from '../text/plainText';
import type { Responder } from '../turn';
import { has, noWish } from '../wish/wish';

/** Questions on a shown thing itself: its material, its pockets, how warm it is. */

/** What a description says about a topic of content/chatAnswers.json, if it has one of these words. */
const tellingWords: Partial<Record<string, RegExp>> = {
  pockets: /pocket/,
  'inside pockets': /pocket/,
  lining: /\blin(?:ed|ing)/,
  stretch: /stretch|a little give/,
  waterproof: /\brain|shower|puddle/,
  'warm enough': /warm/,
  'hot or airy': /cool|\bair\b|breathe/,
  'scratchy or soft': /soft|scratch|itch/,
  'creases and ironing': /crease|iron/,
  washing: /wash|wipe|clean/,
  sleeves: /sleeve/,
  'neck and collar': /neck|collar/,
  'how long it is': /knee|ankle|over the hips|ends at/,
  'heel height': /heel/,
  'soles and grip': /\bsole/,
  waistband: /waist/,
  'zip or buttons': /zip|button|knot/,
  hood: /hood/,
  'see through': /see-through/,
  'slits and vents': /slit|vent/,
  'belt and extras': /belt/,
  straps: /strap/,
  'comfortable for hours': /comfortable|miles|walk|forget/,
  'free to move': /move|room/,
  'room underneath': /room|sweater/,
  'what a bag holds': /phone|laptop|keys/,
};

/** What can be asked for like a material, but is none. */
const qualities = ['easy-care', 'rainproof', 'vegan'];

/** "Tell me more about it" asks for the whole description. */
const open = ['tell me', 'more about', 'about it', 'describe', 'what is it like', 'what are they like', 'details'];

/** The sentence of its description that answers the question, or all of them. */
function descriptionFor(garment: Garment, text: string, topic = ''): string | undefined {
  const description = 'description' in garment ? `${garment.description}` : '';
  if (mentions(text, open)) return description;
  return description.split(/(?<=[.!?]) /).find((sentence) => tellingWords[topic]?.test(sentence.toLowerCase()));
}

/** "Does it have pockets?", "is that wool?" */
export const tellDetails: Responder = (turn) => {
  const { typed, text, user, now, kept } = turn;
  const { kind, color, material } = now.wanted;
  const named = { ...noWish, wanted: { ...(kind && { kind }), ...(color && { color }) } };
  const [thing] = [...thingsPointedAt({ ...turn, now: named }), ...thingsInMind(turn)];
  const garments = thing ? garmentsOfThing(user, thing) : [];
  const topic = topicOf(typed, 'details');
  const [told] = garments.flatMap((garment) => {
    const says = descriptionFor(garment, text, topic);
    return says ? { garment, says } : [];
  });
  const garment = told?.garment ?? garments[0];
  const madeOf = garment && materialOf(garment);
  const facts = {
    item: garment && [nameOf(garment)],
    material: madeOf ? [madeOf] : undefined,
    says: told && [told.says],
  };
  const next = { facts, garment, wish: kept };
  if (material && madeOf && !qualities.includes(`${material}`))
    return { lines: chat.details[has(garment, { material }) ? 'yes' : 'no'], ...next };
  if (told) return { lines: chat.details.told, ...next };
  // only the shops have a page that tells the rest
  const { lines } = advise(turn, 'details', topic);
  const isOfShop = lines.some(({ text }) => /shop/.test(`${text}`));
  return { lines: garment && 'image_id' in garment && isOfShop ? chat.details.own : lines, ...next };
};
