import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { numbers } from '../clothes/capsule';
import type { Message } from '../messages';
import { inDialogue } from '../script';
import { garmentsIn, newestPictures } from '../shown';
import { mentions, plain } from '../text/plainText';
import { type Reply, saidBefore, type Turn } from '../turn';
import { lookStyleOf, noWish, saysNothing } from '../wish/wish';

/** The few things that the stylist packs for several days, and what becomes of them as the talk goes on. */

const duration = new RegExp(` (\\d+|an?|${numbers.slice(1).join('|')}) (?:\\w+ )?(day|night|week|month) `);
const daysOf: Record<string, number> = { day: 1, night: 1, week: 7, month: 30 };

/** How long the user is away, by this line or else the talk before. */
function spanOf({ text, before }: Turn): { span: string; days: number } {
  const said = [text, ...saidBefore(before).slice(0, 10).map(plain)];
  for (const one of said) {
    const [, count, unit] = duration.exec(one) ?? [];
    const number = Number(count) || Math.max(1, numbers.indexOf(count)); // "a week" is one
    if (count) return { span: `${count} ${unit}${number > 1 ? 's' : ''}`, days: number * daysOf[unit] };
    if (mentions(one, ['weekend'])) return { span: 'the weekend', days: 3 };
  }
  return { span: 'a few days', days: 4 };
}

const plans = [chat.packed.own, chat.packed.mixed, chat.packed.new]
  .map(([{ text }]) => text[0])
  .concat(Object.values(chat.repacked).map(([text]) => text));
const planBefore = ({ before }: Turn) => before.slice(0, 20).find(({ line = '' }) => plans.includes(line));
const ofTrip = [...Object.values(chat.packed), chat.dialogues.item_advice.days]
  .map(([{ text }]) => text[0])
  .concat(plans);
const festive = 4;

/** A few things that go together, or fewer of them than last time. */
export function planDays(turn: Turn): Reply {
  const { user, text, now, wish } = turn;
  const { span, days } = spanOf(turn);
  const count = Math.min(6, 3 + Math.ceil(days / 2));
  const last = planBefore(turn);
  const isFestive = lookStyleOf({ ...noWish, occasion: wish.occasion }) === festive;
  return {
    lines: [],
    plan: {
      span,
      count: last && mentions(text, closetWords.fewer) ? count - 1 : count,
      shown: last ? garmentsIn(user, [last]) : [],
      isOwn: mentions(text, closetWords.own_only),
      isChange: !saysNothing(now) && !duration.test(text), // "4 days in Lisbon" is another trip
      evening: isFestive ? wish.occasion : undefined,
      wish: { ...wish, wanted: {}, occasion: isFestive || wish.occasion === 'a vacation' ? undefined : wish.occasion },
    },
    wish: { ...wish, wanted: {} },
  };
}

const [byDay] = inDialogue('item_advice', 'days')!;

/** "What do I wear on which day?": outfits of what is packed. */
const showDays = (turn: Turn, plan: Message): Reply => ({
  lines: [{ ...byDay, shows: { ...byDay.shows, looks: Math.min(7, spanOf(turn).days) } }],
  garments: garmentsIn(turn.user, [plan]),
  wish: turn.kept,
});

/** "It's going to rain", "no jeans", or "what do I wear on which day?", if the stylist has packed for the user. */
export function goOnWithPlan(turn: Turn): Reply | undefined {
  const { act, text, before } = turn;
  const plan = planBefore(turn);
  if (!plan) return undefined;
  if (plan.itemIds && mentions(text, closetWords.own_only)) return planDays(turn);
  if (mentions(text, closetWords.by_day)) return showDays(turn, plan);
  const isOnShow = ofTrip.includes(newestPictures(before)?.line ?? '');
  if (!isOnShow) return undefined;
  if (act === 'outfits' || act === 'my outfits') return showDays(turn, plan);
  return ['different', 'dislike', 'circumstances'].includes(act) ? planDays(turn) : undefined;
}
