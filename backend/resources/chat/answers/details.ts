import { type Garment, materialOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { advise } from '../acts/advice';
import type { AnyGarment } from '../clothes/picks';
import { roles } from '../messages';
import { topicOf } from '../reading/read';
import { nameOf } from '../script';
import { lastShown } from '../shown';
import { mentions } from '../text/plainText';
import type { Reply, Responder, Turn } from '../turn';
import { isEmpty, nameTraits, type Traits } from '../wish/wish';
import { garmentsAsked, nameIn, traitsAsked } from './askedAbout';
import { tellReduction } from './comparisons';
import { tellFacts } from './garmentFacts';
import { guessMaterial, tellMaterials, tellTraits } from './whichOfThese';

/** Questions on the things on show: their material, their pockets, how warm they are. */

/** What a description says about a topic of content/chatAnswers.json, if it has one of these words. */
const tellingWords: Partial<Record<string, RegExp>> = {
  pockets: /pocket/,
  'inside pockets': /pocket/,
  lining: /\blin(?:ed|ing)/,
  stretch: /stretch|a little give/,
  'neck and collar': /neck|collar/,
  'soles and grip': /\bsole/,
  waistband: /waist/,
  'zip or buttons': /zip|button|knot/,
  hood: /hood/,
  'see through': /see-through/,
  'slits and vents': /slit|vent/,
  'belt and extras': /belt/,
  straps: /strap/,
  'free to move': /move|room/,
  'room underneath': /room|sweater/,
};

/** "Tell me more about it" asks for the whole description. */
const open = ['tell me', 'more about', 'about it', 'describe', 'what is it like', 'what are they like', 'details'];

/** The sentence of its description that answers the question, or all of them. */
function descriptionFor(garment: Garment, text: string, topic = ''): string | undefined {
  const description = 'description' in garment ? `${garment.description}` : '';
  if (mentions(text, open)) return description;
  return description.split(/(?<=[.!?]) /).find((sentence) => tellingWords[topic]?.test(sentence.toLowerCase()));
}

/** "Does it have pockets?": what the shop says, or else what such things mostly have. */
function tellFromShop(turn: Turn, garments: readonly AnyGarment[], topic?: string): Reply {
  const told = garments.map((garment) => ({ garment, says: descriptionFor(garment, turn.text, topic) }));
  const { garment, says } = told.find((one) => one.says) ?? told[0] ?? {};
  const material = garment && materialOf(garment);
  const facts = { item: garment && [nameOf(garment)], material: material ? [material] : undefined };
  if (says) return { lines: chat.details.told, facts: { ...facts, says: [says] }, garment };
  if (garment && 'image_id' in garment) return { lines: chat.details.own, facts };
  return { lines: advise(turn, 'details', topic ?? (garment && 'general')).lines, facts };
}

/** A question on things on show. */
interface Question {
  turn: Turn;
  garments: readonly AnyGarment[];
  asked: Traits;
  /** What it's about, of the details in content/chatAnswers.json. */
  topic?: string;
}

/** "Is the ivory one lined?", when there's no ivory one. */
function askBack({ turn, garments }: Question): Reply | undefined {
  const { color } = nameIn(turn.typed);
  const isUnseen = !garments.length && color && lastShown(turn.before);
  return isUnseen ? { lines: chat.details.unseen, facts: { things: [nameTraits({ color }, 'ones')] } } : undefined;
}

/** "Which shop is it from?" */
function tellShop({ garments, topic }: Question): Reply | undefined {
  const [garment] = garments;
  if (topic !== 'where from' || !garment || !('partner' in garment)) return undefined;
  const { brand, partner } = garment;
  return {
    lines: chat.details.from,
    facts: { item: [nameOf(garment)], brand: [brand.title], shop: [partner.display_name] },
  };
}

/** The shops only tell the main material here. */
const ofShares = /%|\b(?:percent|pure|blend|mix|contain|in (?:it|them|there)\b)/i;

/** "Is it wool?", "leather or suede?" */
function tellMaterial({ turn, garments, asked, topic }: Question): Reply | undefined {
  const { material = [] } = asked;
  if (!garments.length || !(material.length || (topic === 'material' && isEmpty(asked)))) return undefined;
  if (material.length && ofShares.test(turn.typed)) return tellFromShop(turn, garments, 'percentages');
  if ('image_id' in garments[0]) return guessMaterial(garments);
  return material.length === 1 ? tellTraits(turn, garments, asked) : tellMaterials(garments);
}

/** "Which ones have long sleeves?", "any under 100?" */
const tellThose = ({ turn, garments, asked }: Question) =>
  garments.length > 1 ? tellTraits(turn, garments, asked) : undefined;

const tellHowItIs = ({ garments, topic }: Question) => tellFacts(garments, `details/${topic}`);

const tellReduced = ({ turn, garments }: Question) => tellReduction(turn, garments);

const answers = [askBack, tellReduced, tellShop, tellMaterial, tellThose, tellHowItIs];

/** "And the mushroom one?" asks again what was asked before. */
function questionMeant({ typed, before }: Turn): string {
  const last = before.find(({ role }) => role === roles.user);
  const isAgain = last?.act === 'details' && !topicOf(typed, 'details') && isEmpty(traitsAsked(typed));
  return isAgain ? (last.text ?? typed) : typed;
}

/** "Does it have pockets?", "is that wool?", "which of these are wool?" */
export const tellDetails: Responder = (turn) => {
  const garments = garmentsAsked(turn);
  const typed = questionMeant(turn);
  const topic = topicOf(typed, 'details');
  const question = { turn, garments, asked: traitsAsked(typed), topic };
  const told = answers.reduce<Reply | undefined>((reply, answer) => reply ?? answer(question), undefined);
  return {
    garment: garments.length === 1 ? garments[0] : undefined,
    wish: turn.kept,
    ...(told ?? tellFromShop(turn, garments, topic)),
  };
};
