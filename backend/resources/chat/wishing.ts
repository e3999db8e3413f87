import chat from '../../content/chat.json';
import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import { thingNamed } from './pairing';
import { type Talk, withinReach } from './picks';
import { mentions } from './plainText';
import { inDialogue, toMeaning } from './script';
import { garmentsShown, lastShown, newestPictures, type Reply, type Turn, type Way } from './turn';
import { describe, isEmpty, noWish, saysNothing, type Wish } from './wish';

/** What somebody wants to see: outfits, or single things. */

export const seeingItems: Way = (turn) => {
  const { now, wish, kept } = turn;
  if (isEmpty(wish.wanted))
    return saysNothing(now) && !wish.occasion ? { lines: toMeaning('which kind') } : seeingOutfits(turn);
  const isCheapest = kept.isCheap && now.isCheap && !now.wanted.kind;
  const [line] = inDialogue('items_in_sf_from_description', 'typed')!;
  return { lines: [isCheapest ? { ...line, text: chat.wishes.cheapest } : line], wish };
};

const withIt = [...chatWords.it.map((it) => `with ${it}`), 'around it'];

export const seeingOutfits: Way = (turn) => {
  const { text, now, wish, before } = turn;
  const [garment] = garmentsShown(turn);
  if (garment && !now.wanted.kind && mentions(text, withIt))
    return { lines: inDialogue('item_advice', 'outfits')!, garment };
  // "make an outfit of those"
  if (saysNothing(now) && newestPictures(before)?.garmentIds) return { lines: toMeaning('my outfits') };
  return { lines: inDialogue('looks_from_description', 'typed')!, wish: { ...wish, wanted: now.wanted } };
};

const areOutfitsMeant = ({ before, wish }: Turn) =>
  (lastShown(before) ?? (isEmpty(wish.wanted) ? 'looks' : 'items')) === 'looks';

/** "In navy, maybe": the same again, but so. */
export const changing: Way = (turn) => {
  const { now, before } = turn;
  if (!saysNothing(now)) return areOutfitsMeant(turn) ? { ...seeingOutfits(turn), wish: turn.wish } : seeingItems(turn);
  const others = seeingOthers(turn);
  return lastShown(before)
    ? { ...others, lines: others.lines.map((line) => ({ ...line, text: chat.wishes.unread })) }
    : others;
};

/** "More", or "not my style". */
export const seeingOthers: Way = (turn) => {
  const { wish, kept, before } = turn;
  if (!lastShown(before) && isEmpty(wish.wanted) && !wish.occasion) return { lines: toMeaning('which kind') };
  const name = areOutfitsMeant(turn) ? 'looks_from_description' : 'items_in_sf_from_description';
  return { lines: inDialogue(name, 'typed')!, wish: saysNothing(turn.now) ? kept : wish, wantsOthers: true };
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
    const asked = describe({ ...noWish, wanted: { kind: wish.wanted.kind } });
    // what they wanted before stays, unless the shops lack that, too
    const isKept = withinReach(user, kept, kept, new Set());
    const { tip } = thingNamed({ kind: wish.wanted.kind });
    return {
      lines: chat.wishes[tip ? 'tip' : 'none'],
      facts: { asked: [asked], tip: [tip ?? ''] },
      wish: isKept ? kept : { ...kept, wanted: {} },
    };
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
