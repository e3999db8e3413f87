import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { numbers, type Plan } from '../clothes/capsule';
import type { Message } from '../messages';
import { garmentsIn, newestPictures } from '../shown';
import { mentions, plain } from '../text/plainText';
import { type Reply, saidBefore, type Turn } from '../turn';
import { has, isLike, lookStyleOf, noWish } from '../wish/wish';

/** The few things that the stylist packs for several days. */

const duration = new RegExp(` (\\d+|an?|${numbers.slice(1).join('|')}) (?:\\w+ )?(day|night|week|month) `);
const daysOf: Record<string, number> = { day: 1, night: 1, week: 7, month: 30 };

/** How long the user is away, by this line or else the talk before. */
export function spanOf({ text, before }: Turn): { span: string; days: number } {
  const said = [text, ...saidBefore(before).slice(0, 10).map(plain)];
  for (const one of said) {
    const [, count, unit] = duration.exec(one) ?? [];
    const number = Number(count) || Math.max(1, numbers.indexOf(count)); // "a week" is one
    if (count) return { span: `${count} ${unit}${number > 1 ? 's' : ''}`, days: number * daysOf[unit] };
    if (mentions(one, ['weekend'])) return { span: 'the weekend', days: 3 };
  }
  return { span: 'a few days', days: 4 };
}

/** "And for a week?" is another trip. */
export const namesSpan = (text: string) => duration.test(text);

const amount = / (\d+) (?:\w+ )?(?:piece|thing|item|clothes) /;

/** How many things are to be chosen: "a capsule of 15 pieces". */
export const amountIn = (text: string) => Number(amount.exec(text)?.[1] ?? 0);

const plans = [chat.packed.own, chat.packed.mixed, chat.packed.new]
  .map(([{ text }]) => text[0])
  .concat(Object.values(chat.repacked).map(([text]) => text));
const ofTrip = [...Object.values(chat.packed), chat.dialogues.item_advice.days]
  .map(([{ text }]) => text[0])
  .concat(plans);

/** The lists that the stylist made, the last first. */
export const listsBefore = (before: readonly Message[]) => before.filter(({ line = '' }) => plans.includes(line));

/** Whether the user sees a list for a trip. */
export const isListOnShow = (before: readonly Message[]) => ofTrip.includes(newestPictures(before)?.line ?? '');

const festive = 4;

/** How many things are enough for so many days, apart from a coat. The seventh are other shoes. */
const enoughFor = (days: number) => Math.min(7, 3 + Math.ceil(days / 2) + (days > 4 ? 1 : 0));

/** A few things that go together. `packed`: what the last list has become. */
export function planDays(turn: Turn, packed: Plan['packed'] = []): Reply {
  const { user, text, now, before } = turn;
  // it's still July there, however long they have talked since
  const season = turn.wish.season ?? before.find(({ wish }) => wish?.season)?.wish?.season;
  const wish = season ? { ...turn.wish, season } : turn.wish;
  const { span, days } = spanOf(turn);
  const [last] = listsBefore(before);
  const pieces = amountIn(text);
  const isFestive = lookStyleOf({ ...noWish, occasion: wish.occasion }) === festive;
  const isDressWanted = !packed.length || now.occasion || packed.some((one) => has(one, { kind: ['dress'] }));
  return {
    lines: [],
    plan: {
      span: pieces ? 'every day' : span,
      count: pieces || enoughFor(days),
      shown: last ? garmentsIn(user, [last]) : [],
      packed,
      isOwn: wish.isOwn ?? pieces > 0,
      isChange: packed.length > 0 && !mentions(text, closetWords.list_again),
      evening: isFestive && isDressWanted ? wish.occasion : undefined,
      wish: { ...wish, wanted: {}, occasion: isFestive || isLike(wish.occasion, 'a trip') ? undefined : wish.occasion },
    },
    wish: { ...wish, wanted: {} },
  };
}
