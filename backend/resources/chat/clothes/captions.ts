import { type CatalogItem, catalogItem, catalogItems } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import type { User } from '../../../users';
import type { Line } from '../script';
import type { Reply } from '../turn';
import {
  describe,
  entriesOf,
  has,
  kindNear,
  nameTraits,
  noWish,
  type Trait,
  type Traits,
  type Wish,
  wantedOf,
} from '../wish/wish';
import { fulfills, isInexpensive, offeredTo, withinReach } from './offers';
import { areSuit, pickItems, type Talk } from './picks';
import { thingWith, tipFor } from './things';

/** What the stylist says to the clothes that she shows. */

/** Whether the shops lack a look that is wanted, or something else that is new in the wish. */
function isLacking(asked: Wish, found: Wish, kept: Wish) {
  const partsOf = ({ wanted, unwanted, least, isCheap, ...others }: Wish): Record<string, unknown> => others;
  const [all, left, old] = [asked, found, kept].map(partsOf);
  return (
    entriesOf(asked.wanted).some(([trait, names]) => `${names}` !== `${found.wanted[trait]}`) ||
    Object.keys(all).some((name) => `${all[name]}` !== `${left[name]}` && `${all[name]}` !== `${old[name]}`)
  );
}

/** The text in place of the usual one if the first items aren't quite what was asked for. */
function excuseFor(asked: Wish, found: Wish, kept: Wish, [first, second]: CatalogItem[]): string[] | undefined {
  const refused = asked.unwanted.filter((traits) => !kept.unwanted.includes(traits));
  const isNear = (name: string) => kindNear(name) !== name && asked.wanted.kind?.includes(kindNear(name));
  if (refused.some((traits) => traits.kind?.every(isNear))) return chat.wishes.safe; // "not a puffer", of coats
  if (found.unwanted.length < asked.unwanted.length) return chat.wishes.disliked;
  const { detail } = asked.wanted;
  if (detail && !found.wanted.detail) return chat.wishes[detail.includes('in your size') ? 'sizes' : 'unread'];
  const { kind, shape = [] } = asked.wanted;
  if (kind?.length === 1 && `${kind}` !== `${found.wanted.kind}`) return chat.wishes.close;
  if (asked.most !== undefined && found.most === undefined) return chat.wishes.dearer;
  const isOfLength = shape.some((name) => ['short', 'knee-length', 'long'].includes(name));
  if (shape.length && !catalogItems.some((item) => has(item, { kind, shape })))
    return chat.wishes[isOfLength ? 'no_length' : 'unread'];
  if (isLacking(asked, found, kept)) return chat.wishes.close;
  if (`${kind}` === 'suit') return chat.wishes[second && areSuit(first, second) ? 'suits' : 'no_suits'];
  return `${kind}` === 'dress' && shape.includes('long') ? chat.wishes.longest : undefined;
}

const none: Talk['seen'] = new Set();

/** The items that the user has seen in this talk, and those that they see now. */
type Seen = Record<'seen' | 'onShow', Talk['seen']>;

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
  // what was changed in the outfits on show is said, not what all of them are like
  const isLess = !reply.change && asked !== shown && isLacking(wish, found, kept);
  return {
    lines: withExcuse(reply.lines, isLess ? chat.wishes.close : undefined),
    facts: { ...reply.facts, asked: [asked], start: [''], wish: [shown] },
  };
}

/** What a thing is to look like, whatever it is. */
const lookOf = ({ wanted: { kind, detail, ...look } }: Wish): Traits => look;

const leastPrice = (user: User, wish: Wish) =>
  Math.min(...offeredTo(user).flatMap((item) => (fulfills(item, wish) ? item.price : [])));

/** What the things that the user asked for cost, if there are some above the price limit. */
function tellStart(user: User, { wanted, unwanted, most }: Wish): string {
  const least = leastPrice(user, { wanted, unwanted });
  return most && least < Infinity
    ? chat.wishes.start_at.replace('{things}', describe({ ...noWish, wanted })).replace('{least}', `${least}`)
    : '';
}

/** `found`: what is left of the wish. `others`: the same for items that the user hasn't seen, if they want such. */
type Search = Record<'wish' | 'found' | 'kept', Wish> & { others?: Wish };

/** "More", when the user has seen all black trousers: others are no black ones. Or there are no others at all. */
function withoutOthers({ lines }: Reply, { wish, others }: Search, asked: string) {
  if (!others || nameTraits(lookOf(others), '') === nameTraits(lookOf(wish), '')) return undefined;
  const facts = { asked: [asked], wish: [describe({ ...noWish, wanted: others.wanted })] };
  return { lines: withExcuse(lines, chat.wishes.seen_all), facts };
}

/** Whether the user has just turned down what comes closest to the new look. It doesn't come again. */
function isTurnedDown(user: User, { wish, found, kept }: Search, onShow: Talk['seen']): boolean {
  const isLookNew = nameTraits(wish.wanted, '') !== nameTraits(kept.wanted, '');
  const isOfKind = `${found.wanted.kind}` === `${wish.wanted.kind}`;
  return isLookNew && isOfKind && withinReach(user, found, found, onShow) !== found;
}

function withItems(user: User, reply: Reply, search: Search, { seen, onShow }: Seen): Partial<Reply> {
  const { lines, wantsOthers } = reply;
  const { wish, found, others, kept } = search;
  const { wanted, most, tone, formality } = wish;
  const named = describe({ ...noWish, wanted, most, tone, formality });
  const unlike = withoutOthers(reply, search, named);
  if (unlike) return unlike;

  const asked = [wantsOthers ? `other ${named}` : named];
  const start = [wantsOthers ? '' : tellStart(user, wish)];
  const talk: Talk = { wish: found, seen: wantsOthers ? seen : none, seenLooks: none, shown: [] };
  const items = pickItems(user, 'wish', talk, 12).flatMap((id) => catalogItem(id) ?? []);
  const excuse = excuseFor(wish, found, kept, items);
  const areLeast = excuse === chat.wishes.close || excuse === chat.wishes.no_length;
  const isUnread = lines.some((line) => line.text === chat.wishes.unread);
  if ((wantsOthers && !others) || (isUnread && found !== wish) || (areLeast && isTurnedDown(user, search, onShow)))
    return {
      lines: chat.wishes[isUnread ? 'unread_all' : 'no_more'],
      facts: { asked, start },
      things: [thingWith(found.wanted)],
      ...(isUnread && { wish: kept }),
    };

  const kind = found.wanted.kind?.filter((name) => items.some((item) => has(item, { kind: [name] })));
  const news = newsIn({ ...found, wanted: { ...found.wanted, kind } }, kept, false);
  return {
    lines: withExcuse(lines, excuse),
    facts: { ...reply.facts, asked, start, wish: [describe(news)], least: [`${leastPrice(user, found)}`] },
    wantsOthers: wantsOthers || areLeast,
    // the talk is about what was found, not about all that was asked for
    things: kind?.map((name) => thingWith({ ...found.wanted, kind: [name] })) ?? [],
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

/** "A black skirt and a red scarf", when the shops have no red scarf. */
export function noteOnMissing(itemIds: readonly number[] = [], wish: Wish): string {
  const items = itemIds.flatMap((id) => catalogItem(id) ?? []);
  const missing = wish.wanted.kind?.filter((kind) => !items.some((item) => has(item, { kind: [kind] }))) ?? [];
  if (!items.length || !missing.length) return '';
  const things = missing.map((kind) => nameTraits(wantedOf(wish, kind), '')).join(' or ');
  return ` ${chat.wishes.missing.replace('{things}', things)}`;
}

/**
 * What of the look holds from now on: "no wide ones in black? Then in other colors" still wants wide ones. But if nothing of
 * the kind has that look, the search goes on without it.
 */
function lookHeld(user: User, { wanted }: Wish, { wanted: { kind, ...left } }: Wish): Traits {
  const isSold = ([trait, names]: [Trait, string[]]) =>
    trait !== 'kind' && (trait in left || offeredTo(user).some((item) => has(item, { kind, [trait]: names })));
  return { ...Object.fromEntries(entriesOf(wanted).filter(isSold)), ...(kind && { kind }) };
}

/** Adds to a reply what is shown, and what the shops lack. */
export function withCaption(user: User, reply: Reply, kept: Wish, { seen, onShow }: Seen): Reply {
  const shows = reply.lines.find(({ shows }) => shows?.pick === 'wish')?.shows;
  if (!shows) return reply;
  const { wish: wanted = kept, wantsOthers = wanted === kept } = reply;
  const wish = reply.most && !shows.looks ? { ...wanted, most: reply.most } : wanted;
  const others = wantsOthers ? withinReach(user, wish, kept, seen) : undefined;
  const found = others ?? withinReach(user, wish, kept, none);
  if (!found) return withoutFind(reply, wish, kept, Boolean(shows.looks));
  // no wool, even if all sweaters are of it; but "not a puffer" was only about these coats
  const unwanted = wish.unwanted.filter((traits) => !traits.kind || found.unwanted.includes(traits));
  const look = shows.looks ? found.wanted : lookHeld(user, wanted, found);
  const { least, most, isCheap } = wanted;
  return {
    ...reply,
    wish: { ...found, unwanted, wanted: look, least, most, isCheap },
    instead: found,
    wantsOthers,
    ...(shows.looks
      ? withOutfits(reply, wish, found, kept)
      : withItems(user, { ...reply, wantsOthers }, { wish, found, others, kept }, { seen, onShow })),
  };
}
