import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { idsOf } from '../answers/comparisons';
import { numbers, type Plan } from '../clothes/capsule';
import { ownWith } from '../clothes/picks';
import { bestFirst } from '../clothes/suitability';
import type { Message } from '../messages';
import { inDialogue, nameOf, toMeaning } from '../script';
import { garmentsIn, newestPictures } from '../shown';
import type { Meaning } from '../text/meaning';
import { mentions, plain, startsWith } from '../text/plainText';
import { type Reply, saidBefore, type Turn } from '../turn';
import { has, lookStyleOf, noWish, type Traits, type Wish } from '../wish/wish';
import { toBuy } from './missing';

/** "What do I pack?", and "what do I wear for the rest of the week?" */

const plans = Object.values(chat.packed).map(([{ text }]) => text[0]);

const counted = / (\d+|an?|one|two|three|four|five|six|seven|eight|nine|ten) (?:\w+ )?(day|night|week) /;
const days = new RegExp(` (?:weekend|week|\\w+day (?:to|till|until) \\w+day) |${counted.source}`);
const single = / (?:an?|one) (?:day|night|evening) /;
const short = /weekend|^(an?|one|two|three|[123]) (day|night)/;

const saidIn = ({ text, before }: Turn) => [text, ...saidBefore(before).map(plain)];

/** "The weekend", of this text or else of the talk before. */
function spanOf(turn: Turn) {
  const spans = saidIn(turn).filter((one) => days.test(one));
  const said = spans.find((one) => !single.test(one)) ?? spans.at(0) ?? ''; // "what if we go out one night?"
  const [, count, unit] = counted.exec(said) ?? [];
  if (count) return `${count} ${unit}${/^(an?|one|1)$/.test(count) ? '' : 's'}`;
  const isAway = saidIn(turn).some((one) => mentions(one, closetWords.trips));
  return `the ${/weekend|week/.exec(said)?.[0] ?? (isAway ? 'trip' : 'next days')}`;
}

const festive = 4;
const sporty = 5;
const styleOf = ({ occasion }: Wish) => lookStyleOf({ ...noWish, occasion });
const isForAnyDay = (wish: Wish) => styleOf(wish) !== festive;

/** Meanings that ask for clothes if the message names several days. "Is it cold next week?" doesn't. */
const meant: Meaning[] = [
  'outfits',
  'my outfits',
  'my closet',
  'what to wear',
  'what with',
  'different',
  'others',
  'basics',
  'budget',
  'inspire me',
  'memory',
  'which',
];

/** "What do I pack?", "5 days, please", or "is that enough clothes for a week?" */
function asksForPlan({ text, aside, now }: Turn, meaning: Meaning) {
  const isOfBag = ['bag', 'backpack'].includes(`${now.wanted.kind}`); // "I only have a small bag"
  const isOfAll = mentions(` ${plain(aside)}${text}`, closetWords.own_all); // "I only own jeans"
  if (now.wanted.kind && !isOfBag && !isOfAll) return false;
  const isShort = counted.test(text) && text.trim().split(' ').length < 5;
  const isEnough = days.test(` ${plain(aside)}${text}`) && mentions(text, ['enough clothes', 'enough to wear']);
  const isLonger = days.test(text) && !single.test(text); // than "if I go to the office one day"
  const isTrip = isLonger && mentions(text, closetWords.away) && isForAnyDay(now);
  return (
    meaning === 'packing' ||
    isTrip ||
    isShort ||
    isEnough ||
    (meant.includes(meaning) && mentions(text, closetWords.plans))
  );
}

/** "Three outfits out of as few things as possible" take six things, and each further pair one more. */
function countFor(text: string) {
  const [, number] = / (\d+|three|four|five|six|seven|eight) (?:\w+ )?outfits? /.exec(text) ?? [];
  const outfits = Number(number) || numbers.indexOf(number);
  return outfits > 2 ? Math.min(9, 4 + Math.ceil(outfits / 2)) : undefined;
}

/** "A work week out of it plus max 3 new things" */
function mostNewIn(text: string) {
  const [, number] =
    / (?:max|maximum|at most|no more than|only|up to) (\d|one|two|three|four|five) new /.exec(text) ?? [];
  return number ? Number(number) || numbers.indexOf(number) : undefined;
}

/** What the user wants changed in the last plan. */
interface Change {
  isFew: boolean;
  isMore: boolean;
  isRefused: boolean;
  /** "That's a lot of money." */
  isDear?: boolean;
  /** "Something for the evening, too". */
  evening?: Wish['occasion'];
}

function changeIn({ text, aside, now }: Turn, meaning: Meaning, isSeen: boolean): Change | undefined {
  const isLuggage = isSeen && mentions(text, closetWords.luggage); // "just one suitcase"
  // "I only have a few tees", and "less formal", are about something else
  const isTalk = (['remark', 'i have'].includes(meaning) && !isLuggage) || now.formality !== undefined;
  const isThing = now.unwanted.length > 0 && mentions(text, ['leave']); // "can I leave the coat at home?"
  const isFew = !isTalk && !isThing && mentions(text, closetWords.fewer);
  const isMore = !isTalk && !isFew && mentions(text, closetWords.further);
  if (styleOf(now) === sporty) return undefined; // that's other clothes
  if (!isSeen || (now.wanted.kind && !isFew)) return isFew || isMore ? { isFew, isMore, isRefused: false } : undefined;
  if (mentions(`${text}${plain(aside)}`, closetWords.dear)) return { isFew, isMore, isRefused: false, isDear: true };
  const isAdded =
    text.startsWith(' and ') ||
    mentions(text, ['too', 'also', 'something for', 'and for', 'and one', 'evening out', 'what if', 'in case']);
  const isDinner = mentions(text, ['evening', 'night', 'dinner']);
  const occasion = isForAnyDay(now) ? (isDinner ? 'dinner' : undefined) : now.occasion;
  const evening = isAdded ? occasion : undefined;
  const isRefused = !isFew && now.unwanted.length > 0;
  const isTrip = meaning === 'packing'; // another one
  const isDetail = !isTrip && (now.season ?? now.isRainy ?? now.formality ?? evening ?? (isAdded && now.occasion));
  return isFew || isMore || isRefused || isDetail ? { isFew, isMore, isRefused, evening } : undefined;
}

/** "Is it still cold there in the evenings?" */
function planForCold({ user, text, now }: Turn, plan: Message): Reply | undefined {
  if (!now.season || !startsWith(text, ['is it', 'will it be', 'does it get', 'are the evenings'])) return undefined;
  const shown = garmentsIn(user, [plan]);
  const layers: Traits = { kind: ['outerwear', 'sweater'] };
  const [layer] = [...shown.filter((thing) => has(thing, layers)), ...bestFirst(user, ownWith(user, layers))];
  return (
    layer && {
      lines: chat.packed.fresh,
      facts: { extra: [nameOf(layer)] },
      ...idsOf(...shown, ...(shown.includes(layer) ? [] : [layer])),
    }
  );
}

/** "Show me the outfits", or "what do I have to buy for it?" */
function goOnWithPlan({ user, text, now }: Turn, meaning: Meaning, plan: Message): Reply | undefined {
  if (mentions(text, closetWords.to_buy)) {
    const bought = garmentsIn(user, [plan]).filter((thing) => 'id' in thing);
    return { ...toBuy(bought), itemIds: bought.map(({ id }) => id) };
  }
  const isOfPlan =
    mentions(text, ['day by day', 'each day', 'which day']) ||
    (['outfits', 'my outfits'].includes(meaning) && !now.occasion);
  return isOfPlan ? { lines: inDialogue('item_advice', 'days')! } : undefined;
}

function planFor(turn: Turn, shown: Plan['shown'], { isFew, isMore, isRefused, isDear, evening }: Change): Plan {
  const { user, before, now } = turn;
  const span = spanOf(turn);
  const usual = short.test(span) ? 6 : 7;
  // the coat's place counts, even if none is taken along
  const clothes = shown.filter((thing) => !has(thing, { kind: ['scarf'] }));
  const places = clothes.length + (clothes.some((thing) => has(thing, { kind: ['outerwear'] })) ? 0 : 1);
  const changed = Math.max(4, places + (isFew ? (places > 6 ? -2 : -1) : isMore ? 2 : 0));
  const pointedAt = before.filter(({ line }) => line === chat.chosen[0].text[0]);
  const evenings = before.flatMap(({ wish }) => (wish && !isForAnyDay(wish) ? wish.occasion : []));
  // "too many tops" refuses none, and "in June" still holds when there's a dinner, too
  const wish = isFew || !isForAnyDay(now) ? turn.kept : turn.wish;
  const season = wish.occasion === 'skiing' ? 'winter' : wish.season;
  const bought = shown.filter((thing) => 'id' in thing);
  const asked = saidIn(turn)
    .map(mostNewIn)
    .find((most) => most !== undefined);
  return {
    span,
    count: shown.length ? changed : (countFor(turn.text) ?? usual - (isFew ? 1 : 0)),
    chosen: [...pointedAt.flatMap((message) => garmentsIn(user, [message])), ...shown],
    shown,
    evening: isFew ? undefined : (evening ?? evenings.at(0)),
    isEveningNew: evening !== undefined,
    isRefused,
    isDear,
    mostNew: isDear ? Math.max(2, bought.length - 2) : asked,
    isRainy: turn.wish.isRainy ?? saidIn(turn).some((said) => mentions(said, ['rain', 'rainy'])),
    // the sport takes clothes of its own, and the evening is planned for
    wish: [sporty, festive].includes(styleOf(wish) ?? 0) ? { ...wish, occasion: undefined, season } : wish,
  };
}

/** Plans a few things for several days, or changes the last plan. Undefined if the user asks for neither. */
export function planDays(turn: Turn, meaning: Meaning): Reply | undefined {
  const { user, text, now, before } = turn;
  // "and for the evenings at the hotel?" can come much later
  const isOnTrip = mentions(text, closetWords.on_trip);
  const last = before.slice(0, isOnTrip ? 30 : 8).find(({ line = '' }) => plans.includes(line));
  const isSeen = last !== undefined && (isOnTrip || newestPictures(before)?.answers === last.answers);
  // "how many pieces do I need for a week?"
  const isCount = (isSeen || days.test(text)) && mentions(text, closetWords.how_many);
  const isGoing = days.test(text) && mentions(text, closetWords.away); // "how do I get through 3 days in Rome?"
  const isDefinition = startsWith(text, closetWords.definitions) && !isCount && !isGoing;
  if (isDefinition && !mentions(text, closetWords.to_buy)) return undefined;
  const minded = isSeen ? planForCold(turn, last) : undefined;
  if (minded) return minded;
  const change = last && changeIn(turn, meaning, isSeen);
  const further = isSeen && !change ? goOnWithPlan(turn, meaning, last) : undefined;
  if (further) return further;
  const isAgain =
    isSeen &&
    mentions(text, ['is it enough', 'is that enough', 'what do i take', 'what do i bring', 'what should i take']);
  if (!change && !isAgain && !isCount && !asksForPlan(turn, meaning)) return undefined;

  const isFew = mentions(text, closetWords.fewer);
  const isSame = isSeen && (isAgain || isCount) && !change;
  const shown = change || isSame ? garmentsIn(user, [last!]) : [];
  const planned = planFor(turn, shown, change ?? { isFew: isFew && !isSame, isMore: false, isRefused: false });
  const plan = isSame ? { ...planned, shown: [] } : planned; // tells all of it once more
  const isTipped = meaning === 'packing' && (now.season === 'winter' || (now.season && now.occasion === 'a vacation'));
  const tip = isTipped ? toMeaning('packing', text, now).slice(0, 1) : [];
  const lines = mentions(text, ['outfit']) ? inDialogue('item_advice', 'days')! : tip;
  return { lines, plan, wish: { ...turn.wish, wanted: {} } };
}
