import { type Garment, roleOf } from '../../../content/catalog';
import chatWords from '../../../content/chatWords.json';
import closetWords from '../../../content/closetWords.json';
import { isInSeason } from '../../../content/seasons';
import { garmentsPointedOut } from '../chosen';
import type { AnyGarment } from '../clothes/picks';
import { bestFirst } from '../clothes/suitability';
import { thingsIn } from '../clothes/things';
import type { Message } from '../messages';
import { sentencesIn } from '../reading/likelihood';
import { inDialogue } from '../script';
import { garmentsIn, newestPictures, recent } from '../shown';
import { mentions, plain, startsWith } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { has, isEmpty, isWelcome, kindIsIn, noWish, saysNothing, type Traits, type Wish, wantedOf } from '../wish/wish';
import { amountIn, isListOnShow, listsBefore, namesSpan, planDays, spanOf } from './packingList';
import { ownLeft } from './partedWith';

/** What becomes of a packing list as the talk goes on: only what is asked for changes. */

const coat = { kind: ['coat'] };
const trench = { kind: ['trench'] };

const isForWeather = (one: Garment, { season, isRainy }: Wish) =>
  has(one, trench) || !((season && !isInSeason(one, season)) || (isRainy && has(one, coat)));

const notTaken = / (?:leave|leaving|stay|stays) (?:\S+ ){0,5}?(?:at home|behind|here) /;

const notTheOne = / \S+ not (?:the|that|my) \S+ ones? /;

/** "Keep the trench", "leave the jeans at home", "a dress instead of the chinos" */
function thingsAsked(turn: Turn): { added: Traits[]; refused: Traits[] } {
  const { act, typed, text, now } = turn;
  const named = thingsIn(typed).flatMap(({ traits }) => (traits.kind ? traits : []));
  if (act === 'keeping') return { added: named, refused: [] };
  if (act === 'parting' || notTaken.test(text)) return { added: [], refused: named };
  const wanted = (now.wanted.kind ?? []).map((name) => wantedOf(now, name));
  // "the trench, not the camel one" is about another coat, if there's only one trench
  const isOther = ({ kind, color }: Traits) =>
    notTheOne.test(text) && color && ownLeft(turn, { kind }).every((one) => has(one, { color }));
  const meant = now.unwanted.filter(isOther).map(({ kind }) => ({ kind }));
  const around = ({ kind = [] }: Traits) => chatWords.places.filter((place) => kindIsIn(kind[0], place));
  const refused = now.unwanted.map((traits) => (isOther(traits) ? { ...traits, kind: around(traits) } : traits));
  return { added: [...wanted, ...meant], refused };
}

/** "Three jeans? Just the straight ones": those of the list that are too many. */
function othersIn({ typed, text, now }: Turn, list: readonly AnyGarment[]): AnyGarment[] {
  const { kind: _, ...look } = now.wanted;
  const { kind } = thingsIn(typed).find(({ traits }) => traits.kind)?.traits ?? {};
  if (!kind || isEmpty(look) || !mentions(text, ['just the', 'only the'])) return [];
  const alike = list.filter((one) => has(one, { kind }));
  return alike.some((one) => has(one, look)) ? alike.filter((one) => !has(one, look)) : [];
}

/** One thing less: of those that there are most of. */
function fewerOf(list: readonly AnyGarment[]): AnyGarment[] {
  const countOf = (one: Garment) => list.filter((other) => roleOf(other) === roleOf(one)).length;
  const most = Math.max(...list.map(countOf));
  const spare = most > 1 ? list.findLast((one) => countOf(one) === most) : undefined;
  return list.filter((one) => one !== spare);
}

/** The list with what the line adds, and without what it refuses. `former`: the one before, for "put it back". */
function changed(turn: Turn, list: readonly AnyGarment[], former: readonly AnyGarment[]): AnyGarment[] {
  const { user, act, text, now } = turn;
  const { added, refused } = thingsAsked(turn);
  const others = othersIn(turn, list);
  if (others.length) return list.filter((one) => !others.includes(one));
  const pointedOut = added.length + refused.length ? [] : garmentsPointedOut(turn); // "the ochre one, too"
  const isOpen = added.length + refused.length + pointedOut.length === 0;
  if (isOpen && mentions(text, closetWords.fewer)) return fewerOf(list);
  const back = isOpen && mentions(text, ['back']) ? former : [];
  const isAdded = (one: Garment) => added.some((traits) => has(one, traits)); // "the trench, not the camel one"
  const isStaying = (one: Garment) =>
    isAdded(one) || (isWelcome(one, { ...noWish, unwanted: refused }) && (!isOpen || isForWeather(one, now)));
  const left = list.filter(isStaying);
  const forWeather = now.isRainy ? [trench] : now.season === 'winter' ? [{ kind: ['outerwear'] }] : [];
  const isThere = (traits: Traits) => left.some((one) => has(one, traits));
  const missing = [
    ...added.filter((traits) => act !== 'keeping' || !isThere(traits)),
    ...forWeather.filter((traits) => !isThere(traits)),
  ];
  const news = missing.flatMap((traits) => {
    const own = ownLeft(turn, traits).filter((one) => !left.includes(one));
    return mentions(text, ['all']) ? own : bestFirst(user, own, left).slice(0, 1);
  });
  return [...new Set([...left, ...back, ...pointedOut, ...news])];
}

const [byDay] = inDialogue('item_advice', 'days')!;

/** "What do I wear on which day?": outfits of what is packed. */
const showDays = (turn: Turn, list: Message): Reply => ({
  lines: [{ ...byDay, shows: { ...byDay.shows, looks: Math.min(7, spanOf(turn).days) } }],
  garments: garmentsIn(turn.user, [list]),
  wish: turn.kept,
});

const asking = [...closetWords.whether, 'how', 'which', 'what', 'whats', 'does', 'is', 'will'];
const changing = ['different', 'dislike', 'circumstances', 'parting', 'keeping'];

/** Whether the line changes the list: "no jeans", "there's a dinner on Saturday, too", "the ochre one in the suitcase". */
function isChange({ act, typed, text, now }: Turn) {
  const saysSomething =
    !saysNothing(now) || thingsIn(typed).length > 0 || mentions(text, [...closetWords.fewer, 'back']);
  const isQuestion = typed.includes('?') || sentencesIn(typed).some((said) => startsWith(plain(said), asking));
  const isOfWeather = now.isRainy !== undefined || now.season !== undefined; // "and if it rains?"
  const isTold = ['packing', 'what to wear'].includes(act) && (!isQuestion || isOfWeather);
  return (
    saysSomething && (isTold || changing.includes(act) || (act === 'this one' && mentions(text, closetWords.of_list)))
  );
}

/** "Take the trench instead of the wool coat", though coats were shown since. */
function isAboutList({ now, before }: Turn, list: Message, things: readonly AnyGarment[]) {
  const isRecent = before.indexOf(list) < recent && !newestPictures(before)?.lookIds;
  return isRecent && now.unwanted.some((traits) => things.some((one) => has(one, traits)));
}

/** "It's going to rain", "no jeans", or "what do I wear on which day?", if the stylist has packed for the user. */
export function goOnWithList(turn: Turn): Reply | undefined {
  const { user, act, text, before } = turn;
  const [list, former] = listsBefore(before);
  if (!list) return undefined;
  const things = garmentsIn(user, [list]);
  if (amountIn(text) || (list.itemIds && mentions(text, closetWords.own_only))) return planDays(turn);
  if (mentions(text, closetWords.by_day)) return showDays(turn, list);
  const isListWanted = mentions(text, closetWords.list_again);
  if (!isListWanted && namesSpan(text)) return undefined;
  const isOfList = isListOnShow(before) || mentions(text, closetWords.of_list) || isAboutList(turn, list, things);
  if (!isListWanted && !isOfList) return undefined;
  if (!isListWanted && (act === 'outfits' || act === 'my outfits')) return showDays(turn, list);
  if (!isListWanted && !isChange(turn) && !isAboutList(turn, list, things)) return undefined;
  return planDays(turn, changed(turn, things, former ? garmentsIn(user, [former]) : []));
}
