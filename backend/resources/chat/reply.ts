import { catalogItems } from '../../content/catalog';
import chat from '../../content/chat.json';
import chatWords from '../../content/chatWords.json';
import { goTogether } from '../../items/matching';
import type { User } from '../../users';
import type { Message } from './messages';
import { isFitting, ownWith, type Talk, withinReach } from './picks';
import { isPhrase, isReadable, mentions, startsWith } from './plainText';
import { readWish } from './readWish';
import { type Facts, inDialogue, type Line, nameOf, toColor, toPair, toTopic, toVerdict } from './script';
import { garmentMeant, garmentsShown, lastOffer, lastShown, openDialogue, type Turn, turnOf } from './turn';
import { describe, has, noWish, type Traits, type Wish } from './wish';

/** What the stylist says to a typed text. */
export interface Reply {
  lines: Line[];
  facts?: Facts;
  /** What the user wants from now on. */
  wish?: Wish;
  garment?: Talk['garment'];
  company?: Traits;
  /** They have seen enough of the last ones. */
  wantsOthers?: boolean;
  /** What the answer shows, if that is certain already. */
  garmentIds?: number[];
  itemIds?: number[];
}
type Way = (turn: Turn) => Reply | undefined;

/** Somebody in distress needs people, not clothes. */
const inDistress: Way = ({ topic, isWish, before: [newest] }) => {
  const help = toTopic('distress');
  if (topic?.topic === 'distress') return { lines: help };
  const wasInDistress = help.some(({ text }) => [text].flat().includes(newest?.text ?? ''));
  return wasInDistress && !isWish ? { lines: toTopic('after distress') } : undefined;
};

/** "Yes" takes up the last offer. */
const takingUp: Way = ({ topic, before }) => {
  const isOpen = before[0] && !before[0].itemIds && !before[0].lookIds;
  const offer = isOpen && topic && ['yes', 'go on'].includes(topic.topic) ? lastOffer(before) : undefined;
  const lines = offer && inDialogue(offer.dialogue_sequence, offer.option_code);
  return lines && { lines };
};

/** Advice takes note of the occasion, not of each thing that is mentioned. */
const onTopic: Way = ({ topic, now, wish, kept }) =>
  topic && {
    lines: toTopic(topic),
    wish: topic.offer ? { ...wish, wanted: now.occasion ? {} : kept.wanted } : kept,
  };

/** "The second one, please", or "which one would you take?" */
const choosing: Way = (turn) => {
  const { text, isWish } = turn;
  const place = Object.entries(chatWords.places_in_row).find(
    ([word]) => mentions(text, [`${word} one`, `the ${word}`]) || isPhrase(text, [word]),
  );
  const isLeftToHer = mentions(text, chatWords.choice);
  if (isWish || !(place || isLeftToHer)) return undefined;
  const item = place ? garmentsShown(turn).at(place[1]) : garmentMeant(turn);
  if (!item) return undefined;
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

const withIt = [...chatWords.it, 'my'].map((it) => `with ${it}`);

/** What goes with something: with what they name, or with the garment that they talk about. */
const matching: Way = (turn) => {
  const { user, text, now, wish, isQuestion } = turn;
  // "I have a black skirt" asks for company, too
  const isOwned = startsWith(text, chatWords.owned) && now.wanted.kind && !now.occasion;
  const [asked, other = {}] = isOwned ? [{}, now.wanted] : text.split(' with ').map((part) => readWish(part).wanted);
  const isOutfit = mentions(text, chatWords.outfit) && mentions(text, withIt);
  const isAbout = isOwned || (isQuestion && Object.keys(other).length > 0);
  if (!isOutfit && !isAbout && !mentions(text, [...chatWords.pairing, ...withIt])) return undefined;
  const named = garmentNamed(user, other);
  const meant = mentions(text, chatWords.it) || !Object.keys(other).length ? garmentMeant(turn) : undefined;
  const garment = named ?? meant;
  const isSought = mentions(text, chatWords.seeking) || !isQuestion;

  if (garment && mentions(text, chatWords.own)) return fromCloset(turn, asked, garment);
  if (garment && (isOutfit || isSought)) {
    const company = asked.kind && { kind: asked.kind };
    const cue = isOutfit && !company ? 'outfits' : 'goes_with';
    const [tip] = (cue === 'goes_with' && toPair({ kind: other.kind }, false)) || [];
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
const owning: Way = (turn) => {
  const { text, now, wish, before } = turn;
  const { kind } = now.wanted;
  const isAsked = mentions(text, chatWords.own) && !mentions(text, ['have to']);
  // "and sunglasses?"
  const isFurther = kind && before[0]?.garmentIds && startsWith(text, [...kind, 'what about', 'how about']);
  if (isFurther || (isAsked && (Object.keys(now.wanted).length || mentions(text, chatWords.own_all))))
    return fromCloset(turn, now.wanted);
  return isAsked && now.occasion ? { lines: toTopic('own outfits'), wish: { ...wish, wanted: {} } } : undefined;
};

/** "Does blue suit me?" */
const coloring: Way = ({ user, text, topic, isQuestion, now: { wanted } }) =>
  wanted.color &&
  (topic?.topic === 'my colors' ||
    ((isQuestion || mentions(text, ['i look'])) && !wanted.kind && mentions(text, ['i', 'me', 'my'])))
    ? toColor(user, wanted.color)
    : undefined;

/** "Can I wear sneakers to a wedding?" */
const judging: Way = ({ user, text, isQuestion, now, kept, wish }) => {
  const { wanted, season, occasion = season || !wanted.kind ? undefined : kept.occasion } = now;
  if (!isQuestion || !startsWith(text, chatWords.permission)) return undefined;
  // "can I go without a jacket?"
  const isWithout = now.unwanted.length > 0;
  if (!isWithout && !(Object.keys(wanted).length && (occasion || season || mentions(text, ['wear'])))) return undefined;
  const fits = isWithout || isFitting(user, { ...now, occasion });
  return { lines: toTopic(fits ? 'fitting' : 'unfitting'), wish: { ...wish, wanted: fits ? wanted : {} } };
};

const cues = { looks: 'looks_from_description', items: 'items_in_sf_from_description' };

/** Shows outfits, or clothes. */
const wishing: Way = ({ text, now, wish, kept, isWish, isQuestion, topic, before }) => {
  const { wanted, unwanted, occasion, season, ...details } = now;
  const shown = lastShown(before);
  const isAsking = mentions(text, chatWords.asking);
  const isDetail = shown && Object.keys({ ...wanted, ...details }).length + unwanted.length > 0;
  const wantsOthers = shown !== undefined && (topic?.topic === 'go on' || mentions(text, chatWords.others));
  // "what should I wear?" after "I’m invited to a wedding"
  const isForKnown = topic?.topic === 'what to wear' && kept.occasion && !occasion;
  const isTrait = Object.keys(wanted).length > 0;
  const wantsOutfit = mentions(text, chatWords.outfit);
  const isAboutOthers =
    startsWith(text, chatWords.people) && !wanted.kind && !isAsking && !mentions(text, ['i', 'im', 'me']);
  if (isAboutOthers) return { lines: toTopic('about others'), wish: { ...wish, wanted: occasion ? {} : kept.wanted } };
  const isAsked =
    !isQuestion &&
    (isTrait ||
      wantsOthers ||
      isDetail ||
      (isAsking && wantsOutfit) ||
      mentions(text, chatWords.something) ||
      (isWish && (isAsking || !topic)));
  if (!isForKnown && !isAsked) return undefined;

  const isForLooks = wanted.kind
    ? wantsOutfit && mentions(text, ['with'])
    : wantsOutfit ||
      (occasion && (isAsking || !topic)) ||
      shown === 'looks' ||
      !(wish.wanted.kind || (wish.wanted.color && !wish.occasion));
  const cue = isForLooks ? 'looks' : 'items';
  const lines = inDialogue(cues[cue], 'typed')!;
  const further =
    isForLooks && (wantsOutfit || shown !== 'looks' || occasion) ? { ...wish, wanted } : isWish ? wish : kept;
  const isCheapest = kept.isCheap && details.isCheap && !wanted.kind;
  const sizes = mentions(text, chatWords.sizes) ? toTopic('sizes') : [];
  return {
    lines: [...(isCheapest ? lines.map((line) => ({ ...line, text: chat.wishes.cheapest })) : lines), ...sizes],
    wish: further,
    wantsOthers,
  };
};

/** Has no answer, but something to look at. */
const guessing: Way = ({ now, wish, isWish }) => {
  const tip = toPair(now.wanted, false);
  if (tip) return { lines: tip };
  return isWish
    ? { lines: inDialogue(cues.items, 'typed')!.map((line) => ({ ...line, text: chat.wishes.unsure })), wish }
    : undefined;
};

/** The first that knows an answer gives it. */
const ways: Way[] = [
  inDistress,
  takingUp,
  (turn) => (turn.topic?.whole && turn.topic.topic !== 'go on' ? onTopic(turn) : undefined),
  matching,
  (turn) => (turn.topic?.first ? onTopic(turn) : undefined),
  choosing,
  owning,
  judging,
  coloring,
  wishing,
  onTopic,
  guessing,
];

/** `dialogue`: the one in which it is said, if the app tells. */
export function replyTo(user: User, said: string, before: readonly Message[], dialogue = openDialogue(before)): Reply {
  const turn = turnOf(user, said, before);
  const asked = dialogue && inDialogue(dialogue, 'typed');
  const isAnswer = asked && !turn.topic?.whole && !inDistress(turn);
  if (isAnswer) return { lines: asked, wish: turn.now };
  for (const way of ways) {
    const reply = way(turn);
    if (reply) return reply;
  }
  const isRemark = !turn.isQuestion && lastShown(before);
  return { lines: toTopic(!isReadable(turn.text) ? 'puzzled' : isRemark ? 'beyond' : 'anything else') };
}

/** Tells what is shown to a wish, also if the shops lack something of it. */
export function showing(user: User, reply: Reply, kept: Wish, seen: Talk['seen']): Reply {
  const { lines, facts, wantsOthers = !reply.wish || reply.wish === kept } = reply;
  const shows = lines.find(({ shows }) => shows?.pick === 'wish')?.shows;
  if (!shows) return reply;
  let { wish = kept } = reply;
  // nobody gets a whole outfit for the price of a thing
  if (shows.looks && wish.most) wish = { ...wish, most: undefined, isCheap: true };
  const others = wantsOthers ? withinReach(user, wish, kept, seen) : undefined;
  const found = others ?? withinReach(user, wish, kept, new Set());
  if (!found) {
    const asked = describe({ ...noWish, wanted: { kind: wish.wanted.kind }, unwanted: wish.unwanted });
    return { lines: chat.wishes.none, facts: { asked: [asked] }, wish: kept };
  }
  const things = shows.looks ? 'outfits' : 'clothes';
  const asked = describe({ ...wish, unwanted: [] }, things);
  const text = wantsOthers && !others ? chat.wishes.all : found === wish ? undefined : chat.wishes.close;
  // what they have said before goes without saying, but for the occasion of an outfit
  const news: Wish = {
    ...found,
    unwanted: found.unwanted.filter((traits) => !kept.unwanted.includes(traits)),
    season: found.season === kept.season ? undefined : found.season,
    tone: found.tone === kept.tone ? undefined : found.tone,
    formality: found.formality === kept.formality ? undefined : found.formality,
    occasion: found.occasion === kept.occasion && !shows.looks ? undefined : found.occasion,
  };
  return {
    ...reply,
    lines: text ? lines.map((line) => (line.shows ? { ...line, text } : line)) : lines,
    facts: {
      ...facts,
      asked: [wantsOthers ? `other ${asked}` : asked],
      wish: [describe(news, things)],
    },
    wish: found,
    wantsOthers,
  };
}
