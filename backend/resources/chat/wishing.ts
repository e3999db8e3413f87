import chat from '../../content/chat.json';
import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import { type Talk, withinReach } from './picks';
import { mentions, startsWith } from './plainText';
import { inDialogue, toTopic, touches } from './script';
import { lastShown, type Reply, type Turn, type Way } from './turn';
import { describe, noWish, type Wish } from './wish';

/** What somebody wants to see: outfits, or single things. */

const isEmpty = (record: object) => Object.keys(record).length === 0;

/** "My colleague wears only black." */
const isAboutOthers = ({ text, now }: Turn) =>
  startsWith(text, chatWords.people) && !now.occasion && !mentions(text, ['i', 'im', 'me']);

/** "What should I wear?" after "I’m invited to a wedding". */
const isForKnownOccasion = ({ topic, wish }: Turn) => topic?.topic === 'what to wear' && wish.occasion !== undefined;

const wantsMore = ({ text, topic, kept, before }: Turn) =>
  (lastShown(before) ?? kept.wanted.kind) !== undefined &&
  (topic?.topic === 'go on' || mentions(text, chatWords.others));

function isAsked(turn: Turn) {
  const { text, now, isWish, isQuestion, topic, before } = turn;
  if (isQuestion) return isForKnownOccasion(turn);
  const { wanted, unwanted, occasion, season, ...details } = now;
  const isRefined = lastShown(before) && !(isEmpty(details) && isEmpty(unwanted));
  const isAsking = mentions(text, chatWords.asking);
  // "my cat sleeps on my sweater" asks for nothing, "red shoes" does
  const isTold = !isAsking && startsWith(text, chatWords.telling);
  if (isTold && topic) return false;
  return (
    (!isEmpty(wanted) && !isTold) ||
    isRefined ||
    wantsMore(turn) ||
    mentions(text, chatWords.something) ||
    (isAsking && mentions(text, chatWords.outfit)) ||
    (isWish && (isAsking || (!topic && isEmpty(wanted))))
  );
}

function isForLooks({ text, now: { wanted, occasion }, wish, topic, before }: Turn) {
  const isOutfit = mentions(text, chatWords.outfit);
  if (wanted.kind) return isOutfit && mentions(text, ['with']);
  const isForOccasion = occasion && (!topic || mentions(text, chatWords.asking));
  const isForThings = wish.wanted.kind || (wish.wanted.color && !wish.occasion);
  return isOutfit || isForOccasion || lastShown(before) === 'looks' || !isForThings;
}

export const wishing: Way = (turn) => {
  const { text, now, wish, kept, isWish, before } = turn;
  if (isAboutOthers(turn)) return { lines: toTopic('about others') };
  if (!isAsked(turn)) return undefined;
  const wantsLooks = isForLooks(turn);
  const isNewOutfit = wantsLooks && (mentions(text, chatWords.outfit) || lastShown(before) !== 'looks' || now.occasion);
  const isCheapest = kept.isCheap && now.isCheap && !now.wanted.kind;
  const [line] = inDialogue(wantsLooks ? 'looks_from_description' : 'items_in_sf_from_description', 'typed')!;
  return {
    lines: [
      isCheapest ? { ...line, text: chat.wishes.cheapest } : line,
      ...(touches(text, 'sizes') ? toTopic('sizes') : []),
    ],
    wish: isNewOutfit ? { ...wish, wanted: now.wanted } : isWish ? wish : kept,
    wantsOthers: wantsMore(turn),
  };
};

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
