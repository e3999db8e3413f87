import { catalogItems } from '../../content/catalog';
import chat from '../../content/chat.json';
import chatWords from '../../content/chatWords.json';
import { goTogether } from '../../items/matching';
import type { User } from '../../users';
import { isFitting, ownWith, type Talk } from './picks';
import { isPhrase, mentions, startsWith } from './plainText';
import { readWish } from './readWish';
import { inDialogue, nameOf, toColor, toPair, toTopic, toVerdict } from './script';
import { garmentMeant, garmentsShown, type Reply, type Turn, type Way } from './turn';
import { describe, has, noWish, type Traits } from './wish';

/** Questions about garments: the user's own, those that they have just seen, or those that they name. */

/** Outfits for the occasion that the user has named, or else from the user's closet. */
const suggestion = ({ wish }: Turn): Reply =>
  wish.occasion
    ? { lines: inDialogue('looks_from_description', 'typed')!, wish: { ...wish, wanted: {} } }
    : { lines: toTopic('own outfits') };

/** "The second one, please", or "which one would you take?" */
export const choosing: Way = (turn) => {
  const { text, isWish, before } = turn;
  const place = Object.entries(chatWords.places_in_row).find(
    ([word]) => mentions(text, [`${word} one`, `the ${word}`]) || isPhrase(text, [word]),
  );
  const isLeftToHer = mentions(text, chatWords.choice);
  if (isWish || !(place || isLeftToHer) || mentions(text, chatWords.others)) return undefined;
  if (isLeftToHer && before[0]?.lookIds) return { lines: [{ text: chat.wishes.first_outfit }] };
  const item = place ? garmentsShown(turn).at(place[1]) : garmentMeant(turn);
  if (!item) return isLeftToHer ? suggestion(turn) : undefined;
  const lines = isLeftToHer ? [{ ...chat.chosen[0], text: chat.wishes.chosen }] : chat.chosen;
  const shown = 'image_id' in item ? { garmentIds: [item.image_id] } : { itemIds: [item.id] };
  return { lines, facts: { item: [nameOf(item)] }, ...shown };
};

/** A garment as they name it: their own, or else one of the shops. */
const garmentNamed = (user: User, { kind, color }: Traits): Talk['garment'] => {
  const wanted = { kind, ...(color && { color }) };
  if (!kind || kind.includes('clothes')) return undefined;
  const items = catalogItems.filter((item) => item.gender === user.profile.gender);
  return (
    ownWith(user, wanted)[0] ?? items.find((item) => has(item, wanted)) ?? items.find((item) => has(item, { kind }))
  );
};

const withIt = chatWords.it.map((it) => `with ${it}`);

/** What goes with something: with what they name, or with the garment that they talk about. */
export const matching: Way = (turn) => {
  const { user, text, now, wish, isQuestion } = turn;
  // "I have a black skirt" asks for company, too
  const isOwned = startsWith(text, chatWords.owned) && now.wanted.kind && !now.occasion;
  const [asked, other = {}] = isOwned
    ? [{}, now.wanted]
    : text.split(/ (?:with|under the|over the) /).map((part) => readWish(part).wanted);
  const isOutfit = mentions(text, chatWords.outfit) && mentions(text, [...withIt, 'with my']);
  const isAbout = isOwned || (isQuestion && Object.keys(other).length > 0);
  if (!isOutfit && !isAbout && !mentions(text, [...chatWords.pairing, ...withIt])) return undefined;
  const named = garmentNamed(user, other);
  const meant = mentions(text, chatWords.it) || !Object.keys(other).length ? garmentMeant(turn) : undefined;
  const garment = named ?? meant;
  const isSold = !asked.kind || garmentNamed(user, asked);
  const isSought = mentions(text, chatWords.seeking) || !isQuestion || !named;

  if (garment && mentions(text, chatWords.own)) return fromCloset(turn, asked, garment);
  if (garment && isSold && (isOutfit || isSought)) {
    const company = asked.kind && { kind: asked.kind };
    const cue = isOutfit && !company ? 'outfits' : 'goes_with';
    const [tip] = (cue === 'goes_with' && toPair({ kind: other.kind?.slice(0, 1) }, false)) || [];
    const lines = inDialogue('item_advice', cue)!.map((line) => ({ ...line, text: tip?.text ?? line.text }));
    return { lines, garment, company, wish: { ...wish, wanted: company ?? {} } };
  }
  const lines =
    named && meant
      ? toVerdict(goTogether(meant, named), other)
      : toPair(now.wanted, !meant && isQuestion && mentions(text, chatWords.it));
  return lines && { lines };
};

/** Shows what they have of it, if it's to go with something. */
function fromCloset({ user, text, wish }: Turn, wanted: Traits, company?: Talk['garment']): Reply {
  const garments = ownWith(user, wanted).filter((own) => !company || goTogether(own, company));
  const found = mentions(text, ['how many']) ? 'counted' : 'found';
  const cue = garments.length ? found : company ? 'unmatched' : 'none';
  return {
    lines: chat.own[cue],
    facts: { wish: [describe({ ...noWish, wanted })], count: [`${garments.length}`] },
    wish,
    garmentIds: garments.map(({ image_id }) => image_id),
  };
}

/** "Do I have a white shirt?" */
export const owning: Way = (turn) => {
  const { text, now, wish, topic, before } = turn;
  const { kind } = now.wanted;
  const isAsked = mentions(text, chatWords.own) && !mentions(text, ['have to']);
  // "and sunglasses?"
  const isFurther = kind && before[0]?.garmentIds && startsWith(text, [...kind, 'what about', 'how about']);
  if (
    isFurther ||
    (isAsked && (Object.keys(now.wanted).length || (!topic?.first && mentions(text, chatWords.own_all))))
  )
    return fromCloset(turn, now.wanted);
  return isAsked && now.occasion ? { lines: toTopic('own outfits'), wish: { ...wish, wanted: {} } } : undefined;
};

/** "Does blue suit me?" */
export const coloring: Way = ({ user, text, topic, isQuestion, now: { wanted } }) =>
  wanted.color &&
  (topic?.topic === 'my colors' ||
    ((isQuestion || mentions(text, ['i look'])) && !wanted.kind && mentions(text, ['i', 'me', 'my'])))
    ? toColor(user, wanted.color)
    : undefined;

/** "Can I wear sneakers to a wedding?" */
export const judging: Way = ({ user, text, isQuestion, now, kept, wish }) => {
  const isAboutWearing = mentions(text, ['wear']);
  const { wanted, season, occasion = isAboutWearing && !season ? kept.occasion : undefined } = now;
  if (!isQuestion || !startsWith(text, chatWords.permission)) return undefined;
  // "can I go without a jacket?"
  const isWithout = now.unwanted.length > 0;
  if (!isWithout && !(Object.keys(wanted).length && (occasion || season || isAboutWearing))) return undefined;
  const fits = isWithout || isFitting(user, { ...now, occasion });
  return { lines: toTopic(fits ? 'fitting' : 'unfitting'), wish: { ...wish, wanted: fits ? wanted : {} } };
};
