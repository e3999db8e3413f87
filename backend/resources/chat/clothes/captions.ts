import { type CatalogItem, catalogItem, catalogItems } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import type { User } from '../../../users';
import type { Reply } from '../turn';
import { describe, has, kindNear, nameTraits, noWish, type Wish } from '../wish/wish';
import { withinReach } from './offers';
import { areSuit, pickItems, type Talk } from './picks';
import { thingNamed } from './things';

/** What the stylist says to the clothes that she shows. */

const isTooDear = (asked: Wish, found: Wish) =>
  asked.most !== undefined && found.most === undefined && nameTraits(asked.wanted, '') === nameTraits(found.wanted, '');

/** Whether the shops lack something that is new in the wish. What was said before may give way. */
function isLacking(asked: Wish, found: Wish, kept: Wish) {
  const partsOf = ({ wanted, unwanted, least, isCheap, ...others }: Wish): Record<string, unknown> => ({
    ...others,
    ...wanted,
  });
  const [all, left, old] = [asked, found, kept].map(partsOf);
  return Object.keys(all).some((name) => `${all[name]}` !== `${left[name]}` && `${all[name]}` !== `${old[name]}`);
}

/** The text in place of the usual one if the first items aren't quite what was asked for. Outfits come without items. */
function excuseFor(asked: Wish, found: Wish, kept: Wish, [first, second]: CatalogItem[]): string[] | undefined {
  const refused = asked.unwanted.filter((traits) => !kept.unwanted.includes(traits));
  const isNear = (name: string) => kindNear(name) !== name && asked.wanted.kind?.includes(kindNear(name));
  if (refused.some((traits) => traits.kind?.every(isNear))) return chat.wishes.safe; // "not a puffer", of coats
  if (found.unwanted.length < asked.unwanted.length) return chat.wishes.disliked;
  if (first && isTooDear(asked, found)) return chat.wishes.dearer;
  const { kind, shape = [] } = asked.wanted;
  const isMeasured =
    !kind || `${shape}` === `${kept.wanted.shape ?? []}` || catalogItems.some((item) => has(item, { kind, shape }));
  const isOfLength = shape.some((name) => ['short', 'knee-length', 'long'].includes(name));
  if (first && !isMeasured) return chat.wishes[isOfLength ? 'no_length' : 'unread'];
  if (isLacking(asked, found, kept)) return chat.wishes.close;
  if (first && `${kind}` === 'suit') return chat.wishes[second && areSuit(first, second) ? 'suits' : 'no_suits'];
  return first && `${kind}` === 'dress' && shape.includes('long') ? chat.wishes.longest : undefined;
}

const none: Talk['seen'] = new Set();

/** The shops have nothing of the kind. What the user wanted before stays, unless the shops lack that, too. */
function withoutFind(user: User, { wanted: { kind } }: Wish, kept: Wish): Reply {
  const { tip } = thingNamed({ kind });
  return {
    lines: chat.wishes[tip ? 'tip' : 'none'],
    facts: { asked: [describe({ ...noWish, wanted: { kind } })], tip: [tip ?? ''] },
    wish: withinReach(user, kept, kept, none) ? kept : { ...kept, wanted: {} },
  };
}

/** What is new in a wish. The rest goes without saying, but for the occasion of an outfit and of what is worn with it. */
function newsIn(found: Wish, kept: Wish, isOutfit: boolean): Wish {
  const isSame = found.occasion === kept.occasion && `${found.wanted.kind}` === `${kept.wanted.kind}`;
  const ifNew = <K extends keyof Wish>(name: K) => (found[name] === kept[name] ? undefined : found[name]);
  return {
    ...found,
    unwanted: found.unwanted.filter((traits) => !kept.unwanted.includes(traits)),
    season: ifNew('season'),
    isRainy: ifNew('isRainy'),
    tone: ifNew('tone'),
    formality: ifNew('formality'),
    occasion: isSame && !isOutfit ? undefined : found.occasion,
  };
}

/** Adds to a reply what is shown, and what the shops lack. */
export function withCaption(user: User, reply: Reply, kept: Wish, seen: Talk['seen']): Reply {
  const { lines, facts, wantsOthers = !reply.wish || reply.wish === kept } = reply;
  const shows = lines.find(({ shows }) => shows?.pick === 'wish')?.shows;
  if (!shows) return reply;
  const { wish = kept } = reply;
  const others = wantsOthers ? withinReach(user, wish, kept, seen) : undefined;
  const found = others ?? withinReach(user, wish, kept, none);
  if (!found) return withoutFind(user, wish, kept);

  const things = shows.looks ? 'outfits' : 'clothes';
  const asked = shows.looks
    ? describe({ ...wish, unwanted: [], isCheap: undefined }, things)
    : describe({ ...noWish, wanted: wish.wanted, most: wish.most, tone: wish.tone, formality: wish.formality });
  const talk: Talk = { wish: found, seen: wantsOthers ? seen : none, seenLooks: none, shown: [] };
  const items = shows.looks ? [] : pickItems(user, 'wish', talk, 2).flatMap((id) => catalogItem(id) ?? []);
  const text = wantsOthers && !others ? chat.wishes.all : excuseFor(wish, found, kept, items);
  // what the user has just turned down doesn't come again
  const areLeast = text === chat.wishes.close || text === chat.wishes.no_length;
  const isFar = found.most !== wish.most || withinReach(user, found, found, seen) !== found;
  const isUnread = lines.some((line) => line.text === chat.wishes.unread);
  const isNothingNew = (wantsOthers && !others) || (areLeast && isFar) || (isUnread && found !== wish);
  const left: Wish = { ...found, least: wish.least, most: wish.most, isCheap: wish.isCheap };
  if (!shows.looks && isNothingNew) {
    const facts = { asked: [wantsOthers ? `other ${asked}` : asked] };
    return { lines: chat.wishes[isUnread ? 'unread_all' : 'no_more'], facts, wish: isUnread ? kept : left };
  }
  return {
    ...reply,
    lines: text ? lines.map((line) => (line.shows ? { ...line, text } : line)) : lines,
    facts: {
      ...facts,
      asked: [wantsOthers ? `other ${asked}` : asked],
      wish: [describe(newsIn(found, kept, things === 'outfits'), things)],
      least: [`${items[0]?.price}`],
    },
    wish: left,
    instead: found,
    wantsOthers: wantsOthers || areLeast,
  };
}
