import { catalogItems } from '../../content/catalog';
import closetWords from '../../content/closetWords.json';
import type { User } from '../../users';
import { verbatim } from './advice/advice';
import { giveAdvice } from './advice/knowing';
import { judgeForOccasion } from './answers/allowed';
import { heedCircumstances, isOnCircumstances, refuseColor } from './answers/circumstances';
import { heedDislike } from './answers/dislikes';
import { asksOfMending, comfort } from './answers/distress';
import { recall, takeOne, takeUpOffer, tellMaterial, tellPrice } from './answers/shownBefore';
import { judgeForUser, judgePair } from './answers/together';
import { askBack, isUnsure, takeRemark } from './answers/unclear';
import { atPrice, changeShown, showItems, showOthers, showOutfits } from './answers/wanted';
import { suggestCompany } from './answers/whatWith';
import { chooseOne } from './answers/whichOne';
import { findOwn, showOwnOutfits, takeNote } from './closet/ownClothes';
import { intentOf, isBareWish, isOfThese } from './intent';
import type { Message } from './messages';
import { answerQuestion } from './questions/answerQuestion';
import { inDialogue, isAnswerTo, type MeaningWithText, toMeaning } from './script';
import { openDialogue } from './shown';
import type { Meaning } from './text/meaning';
import { mentions } from './text/plainText';
import { inUsualWords } from './text/wording';
import { type Reply, type Responder, type Turn, turnOf } from './turn';
import { has, isEmpty, noWish, saysNothing } from './wish/wish';

/** Finds the answer to a typed text, by its meaning. */

/** Meanings whose answer depends on the closet, the shops, or the talk. The others have a text in content/chat.json. */
const responders: Partial<Record<Meaning, Responder>> & Record<Exclude<Meaning, MeaningWithText>, Responder> = {
  items: showItems,
  outfits: showOutfits,
  different: changeShown,
  others: showOthers,
  together: judgePair,
  'what with': suggestCompany,
  'suits me': judgeForUser,
  allowed: judgeForOccasion,
  which: chooseOne,
  'this one': takeOne,
  'my closet': findOwn,
  'my outfits': (turn) => showOwnOutfits({ ...turn, wish: { ...turn.wish, wanted: turn.now.wanted } }),
  'i have': takeNote,
  price: tellPrice,
  details: tellMaterial,
  memory: recall,
  remark: takeRemark,
  praise: ({ before, kept }) => ({
    lines: toMeaning(newestIsShown(before) ? 'praise' : 'glad'),
    wish: kept,
  }),
  yes: takeUpOffer,
  no(turn) {
    const isShown = turn.before[0]?.itemIds ?? turn.before[0]?.lookIds;
    // a bare "nope" is about what they have just seen
    if (isShown && /^ \S+[ ,]*$/.test(turn.text)) return showOthers(turn);
    return { lines: toMeaning('no') };
  },
};

/** Gives advice, and remembers the occasion and the garment in the text for what the user says next. */
const advise =
  (meaning: MeaningWithText): Responder =>
  (turn) => {
    const { text, now, kept } = turn;
    // "what do I wear?", after "I have a date tomorrow"
    const isSame = meaning === 'what to wear' && saysNothing(now);
    const lines = toMeaning(meaning, text, isSame ? turn.wish : now);
    // for some occasions there is no advice yet, but there are outfits
    const isGeneral = lines[0].text === toMeaning(meaning, text, { ...now, occasion: undefined })[0].text;
    if (meaning === 'what to wear' && now.occasion && isGeneral) return showOutfits(turn);
    if (lines.length === 1) return { lines, wish: kept };
    const isSold = catalogItems.some((item) => has(item, now.wanted));
    const wanted = now.wanted.kind && isSold ? now.wanted : now.occasion ? {} : kept.wanted;
    return { lines, wish: { ...(isEmpty(wanted) ? atPrice(turn, 'lookIds') : turn.wish), wanted } };
  };

/** A first message with one of these meanings says nothing of clothes yet: "I'm Rob, and I know nothing". */
const openings: Meaning[] = ['hello', 'remark', 'yes', 'no', 'wait'];

/** What a description of clothes can be taken for. It counts when the stylist has asked for one. */
const described: Meaning[] = ['items', 'outfits', 'different', 'what to wear', 'remark'];

/** "Mostly jeans and a hoodie", after the stylist has asked what the user wears. */
const isAnswerToOpening = ({ isAsked, before }: Turn, meaning: Meaning) =>
  !isAsked &&
  ['remark', 'i have', 'items', 'different'].includes(meaning) &&
  before.slice(0, 2).some(({ line }) => isAnswerTo('opening', line));

const newestIsShown = ([newest]: readonly Message[]) =>
  (newest?.itemIds ?? newest?.lookIds ?? newest?.garmentIds) !== undefined;

/** "So no yellow?" */
const wonders = /^(?:(?:ok|okay|so|then),? )+no\b.*\?\s*$/i;

/** `dialogue`: the one that the message belongs to, if the app names it. */
export function replyTo(user: User, sent: string, before: readonly Message[], dialogue = openDialogue(before)): Reply {
  const typed = inUsualWords(sent);
  const turn = turnOf(user, typed, before);
  const { said } = turn;
  const meaning = intentOf(turn);
  const help = comfort(turn, meaning);
  if (help) return { lines: help };
  if (isAnswerToOpening(turn, meaning)) return { lines: toMeaning('after opening'), wish: turn.kept };
  const isDetail = isOfThese(turn);
  // "wool makes me scratch", of the sweaters that they see
  const isDislike = !turn.isAsked && turn.now.unwanted.length > 0 && newestIsShown(before);
  // who asks nearly in the words of an advice means that, and not their closet; but "what else do I need?" is about it
  const particular =
    refuseColor(turn, meaning) ??
    (isDetail || isDislike || mentions(turn.text, [...closetWords.own_closet, 'what else'])
      ? undefined
      : giveAdvice(turn, typed, meaning, verbatim)) ??
    answerQuestion(turn, meaning) ??
    (isDetail ? undefined : giveAdvice(turn, typed, meaning));
  if (particular) return particular;
  const [first] = turn.meanings;
  const isVague = first.meaning === meaning && first.chance < 0.3 && saysNothing(turn.now) && !turn.isAsked;
  const isOpening = openings.includes(meaning) || isVague;
  if (!before.length && isOpening) {
    const isMore = turn.text.split(' ').length > 8; // than "hello there, how are you"
    return advise(turn.now.occasion ? 'what to wear' : isMore ? 'opening' : 'hello')(turn);
  }
  const asked = dialogue && inDialogue(dialogue, 'typed');
  if (asked && (!saysNothing(turn.now) || described.includes(meaning))) return { lines: asked, wish: turn.now };
  const [{ color = undefined, ...others } = {}] = turn.now.unwanted;
  if (color && isEmpty(others) && wonders.test(said))
    return judgeForUser({ ...turn, now: { ...noWish, wanted: { color } } });
  if (asksOfMending(turn, meaning)) return { lines: toMeaning('after mending') };
  const isNewOccasion = turn.now.occasion && !turn.kept.occasion && !newestIsShown(before);
  if (isOnCircumstances(turn) && !turn.isAsked)
    return isNewOccasion ? advise('what to wear')(turn) : heedCircumstances(turn);
  const objection = turn.isAsked ? undefined : heedDislike(turn, meaning);
  if (objection) return objection;
  if (meaning === first.meaning && isUnsure(turn) && !isBareWish(turn)) return askBack(turn);
  return (responders[meaning] ?? advise(meaning as MeaningWithText))(turn);
}
