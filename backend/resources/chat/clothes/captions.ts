import { type CatalogItem, catalogItem, catalogItems } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import type { User } from '../../../users';
import type { Line } from '../script';
import type { Reply } from '../turn';
import { describe, has, kindNear, noWish, type Wish } from '../wish/wish';
import { isInexpensive, withinReach } from './offers';
import { areSuit, pickItems, type Talk } from './picks';
import { tipFor } from './things';

/** What the stylist says to the clothes that she shows. */

/** Whether the shops lack something that is new in the wish. What was said before may give way. */
function isLacking(asked: Wish, found: Wish, kept: Wish) {
  const partsOf = ({ wanted, unwanted, least, isCheap, ...others }: Wish): Record<string, unknown> => ({
    ...others,
    ...wanted,
  });
  const isOfSameKind = `${asked.wanted.kind}` === `${kept.wanted.kind}`; // "a black belt" after black trousers is new
  const [all, left, old] = [asked, found, isOfSameKind ? kept : { ...kept, wanted: {} }].map(partsOf);
  return Object.keys(all).some((name) => `${all[name]}` !== `${left[name]}` && `${all[name]}` !== `${old[name]}`);
}

/** The text in place of the usual one if the first items aren't quite what was asked for. */
function excuseFor(asked: Wish, found: Wish, kept: Wish, [first, second]: CatalogItem[]): string[] | undefined {
  const refused = asked.unwanted.filter((traits) => !kept.unwanted.includes(traits));
  const isNear = (name: string) => kindNear(name) !== name && asked.wanted.kind?.includes(kindNear(name));
  if (refused.some((traits) => traits.kind?.every(isNear))) return chat.wishes.safe; // "not a puffer", of coats
  if (found.unwanted.length < asked.unwanted.length) return chat.wishes.disliked;
  const { detail } = asked.wanted;
  if (detail && !found.wanted.detail) return chat.wishes[detail.includes('in your size') ? 'sizes' : 'unread'];
  if (asked.most !== undefined && found.most === undefined) return chat.wishes.dearer;
  const { kind, shape = [] } = asked.wanted;
  const isNew = shape.length > 0 && `${shape}` !== `${kept.wanted.shape}`;
  const isOfLength = shape.some((name) => ['short', 'knee-length', 'long'].includes(name));
  if (isNew && !catalogItems.some((item) => has(item, { kind, shape })))
    return chat.wishes[isOfLength ? 'no_length' : 'unread'];
  if (isLacking(asked, found, kept)) return chat.wishes.close;
  if (`${kind}` === 'suit') return chat.wishes[second && areSuit(first, second) ? 'suits' : 'no_suits'];
  return `${kind}` === 'dress' && shape.includes('long') ? chat.wishes.longest : undefined;
}

const none: Talk['seen'] = new Set();

/** The shops have nothing of the kind. "Knitted ones" is still about it then, but outfits stay what they were. */
function withoutFind(reply: Reply, { wanted: { kind } }: Wish, kept: Wish, isOutfit: boolean): Reply {
  const tip = tipFor({ kind });
  return {
    act: reply.act,
    things: reply.things,
    lines: chat.wishes[tip ? 'tip' : 'none'],
    facts: { asked: [describe({ ...noWish, wanted: { kind } })], tip: [tip ?? ''] },
    wish: isOutfit ? kept : { ...kept, wanted: { kind } },
  };
}

/** What is new in a wish. The rest goes without saying, but not of outfits: there it tells what they are for. */
function newsIn(found: Wish, kept: Wish, isOutfit: boolean): Wish {
  const unwanted = found.unwanted.filter((traits) => !kept.unwanted.includes(traits));
  if (isOutfit) return { ...found, unwanted };
  const ifNew = <K extends keyof Wish>(name: K) => (found[name] === kept[name] ? undefined : found[name]);
  return {
    ...found,
    unwanted,
    season: ifNew('season'),
    isRainy: ifNew('isRainy'),
    tone: ifNew('tone'),
    formality: ifNew('formality'),
    occasion: `${found.wanted.kind}` === `${kept.wanted.kind}` ? ifNew('occasion') : found.occasion,
  };
}

/** Replaces the text of the line that shows something. */
const withExcuse = (lines: readonly Line[], text: string[] | undefined): Line[] =>
  lines.map((line) => (line.shows && text ? { ...line, text } : line));

function withOutfits(reply: Reply, wish: Wish, found: Wish, kept: Wish): Partial<Reply> {
  const asked = describe({ ...wish, unwanted: [], isCheap: undefined }, 'outfits');
  const shown = describe(newsIn(found, kept, true), 'outfits');
  const isLess = asked !== shown && isLacking(wish, found, kept);
  return {
    lines: withExcuse(reply.lines, isLess ? chat.wishes.close : undefined),
    facts: { ...reply.facts, asked: [asked], wish: [shown] },
  };
}

/** `others`: what is left of the wish for items that the user hasn't seen, if any are wanted and there. */
function withItems(
  user: User,
  reply: Reply,
  { wish, found, others, kept }: Record<'wish' | 'found' | 'kept', Wish> & { others?: Wish },
  seen: Talk['seen'],
): Partial<Reply> {
  const { lines, wantsOthers } = reply;
  const { wanted, most, tone, formality } = wish;
  const named = describe({ ...noWish, wanted, most, tone, formality });
  const asked = [wantsOthers ? `other ${named}` : named];
  const talk: Talk = { wish: found, seen: wantsOthers ? seen : none, seenLooks: none, shown: [] };
  const items = pickItems(user, 'wish', talk, 2).flatMap((id) => catalogItem(id) ?? []);
  const excuse = excuseFor(wish, found, kept, items);
  // what the user has just turned down doesn't come again
  const areLeast = excuse === chat.wishes.close || excuse === chat.wishes.no_length;
  const isFar = found.most !== wish.most || withinReach(user, found, found, seen) !== found;
  const isUnread = lines.some((line) => line.text === chat.wishes.unread);
  if ((wantsOthers && !others) || (areLeast && isFar) || (isUnread && found !== wish))
    return { lines: chat.wishes[isUnread ? 'unread_all' : 'no_more'], facts: { asked }, wish: isUnread ? kept : wish };
  return {
    lines: withExcuse(lines, excuse),
    facts: { ...reply.facts, asked, wish: [describe(newsIn(found, kept, false))], least: [`${items[0]?.price}`] },
    wantsOthers: wantsOthers || areLeast,
  };
}

/** What has to be said of items that all cost more than the user wants to pay. */
export function noteOnPrices(itemIds: readonly number[] = [], { most, isCheap }: Wish, asked: Wish): string {
  const items = itemIds.flatMap((id) => catalogItem(id) ?? []);
  const least = Math.min(...items.map(({ price }) => price));
  const isDear = most ? least > most : isCheap && !asked.most && !items.some(isInexpensive); // what was above a limit is said
  if (!items.length || !isDear) return '';
  return ` ${chat.wishes[most ? 'above' : 'not_cheap'].replace('{most}', `${most}`).replace('{least}', `${least}`)}`;
}

/** Adds to a reply what is shown, and what the shops lack. */
export function withCaption(user: User, reply: Reply, kept: Wish, seen: Talk['seen']): Reply {
  const shows = reply.lines.find(({ shows }) => shows?.pick === 'wish')?.shows;
  if (!shows) return reply;
  const { wish = kept, wantsOthers = wish === kept } = reply;
  const others = wantsOthers ? withinReach(user, wish, kept, seen) : undefined;
  const found = others ?? withinReach(user, wish, kept, none);
  if (!found) return withoutFind(reply, wish, kept, Boolean(shows.looks));
  // no wool, even if all sweaters are of it; but "not a puffer" was only about these coats
  const unwanted = wish.unwanted.filter((traits) => !traits.kind || found.unwanted.includes(traits));
  return {
    ...reply,
    wish: { ...found, unwanted, least: wish.least, most: wish.most, isCheap: wish.isCheap },
    instead: found,
    wantsOthers,
    ...(shows.looks
      ? withOutfits(reply, wish, found, kept)
      : withItems(user, { ...reply, wantsOthers }, { wish, found, others, kept }, seen)),
  };
}
