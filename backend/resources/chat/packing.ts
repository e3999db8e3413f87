import chat from '../../content/chat.json';
import closetWords from '../../content/closetWords.json';
import type { Meaning } from './meaning';
import { mentions, plain, startsWith } from './plainText';
import { inDialogue, toMeaning } from './script';
import { garmentsIn, type Reply, type Turn } from './turn';
import { lookStyleOf, noWish, type Wish } from './wish';

/** "What do I pack?", and "what do I wear for the rest of the week?" */

const plans = Object.values(chat.packed).map(([{ text }]) => text[0]);

const days =
  / (?:(weekend|week)|(\d+|an?|one|two|three|four|five|six|seven|eight|nine|ten) (?:\w+ )?(day|night|week)) /;
const short = /^(an?|one|two|three|[123]) (day|night)/;

/** "The weekend", of this text or else of the talk before. */
function spanOf({ text, before }: Turn) {
  const said = [text, ...before.filter(({ answers }) => !answers).map((message) => plain(message.text ?? ''))];
  const [, name, count, unit] = said.map((one) => days.exec(one)).find(Boolean) ?? [];
  if (count) return `${count} ${unit}${/^(an?|one|1)$/.test(count) ? '' : 's'}`;
  return `the ${name ?? 'trip'}`;
}

const everyday = [1, 2, 3, 6];
const isForAnyDay = ({ occasion }: Wish) => everyday.includes(lookStyleOf({ ...noWish, occasion }) ?? 1);

/** A few things for several days, if they ask for that, or for a change of what they have got. */
export function packing(turn: Turn, meaning: Meaning): Reply | undefined {
  const { user, text, now, before } = turn;
  const last = before.slice(0, 5).find(({ line = '' }) => plans.includes(line));
  const isAnswer = last && before.slice(0, 2).includes(last);
  if (now.wanted.kind || startsWith(text, ['how'])) return undefined;
  if (isAnswer && ['outfits', 'my outfits'].includes(meaning)) return { lines: inDialogue('item_advice', 'days')! };
  const [isFew, isMore] = [mentions(text, closetWords.fewer), mentions(text, closetWords.further)];
  const isChanged = last && !now.formality && (isFew || isMore); // "less formal" is about something else
  const isDetail =
    isAnswer && (now.season ?? now.formality ?? now.unwanted[0] ?? (now.occasion && mentions(text, ['too', 'also'])));
  if (meaning !== 'packing' && !mentions(text, closetWords.plans) && !isChanged && !isDetail) return undefined;

  const span = spanOf(turn);
  const usual = isFew ? 5 : span === 'the weekend' || short.test(span) ? 6 : 7;
  const shown = last && (isChanged || isDetail) ? garmentsIn(user, [last]) : [];
  const pointedAt = before.filter(({ line }) => line === chat.chosen[0].text[0]);
  const said = before.filter(({ answers }) => !answers);
  const wishes = [now, ...said.flatMap((message) => message.wish ?? [])];
  // "in June" still holds when there's a dinner, too
  const wish = isForAnyDay(now) ? turn.wish : turn.kept;
  const isTipped = now.season === 'winter' || (now.season && now.occasion === 'a vacation');
  return {
    lines: meaning === 'packing' && isTipped ? toMeaning('packing', text, now).slice(0, 1) : [],
    plan: {
      span,
      count: isChanged ? Math.max(4, shown.length + (isFew ? -2 : 2)) : usual,
      chosen: [...pointedAt.flatMap((message) => garmentsIn(user, [message])), ...shown],
      shown,
      evening: isFew ? undefined : wishes.find((one) => !isForAnyDay(one))?.occasion,
      isEveningNew: !isForAnyDay(now),
      isRainy: [text, ...said.map((message) => plain(message.text ?? ''))].some((one) =>
        mentions(one, ['rain', 'rainy']),
      ),
      wish: isForAnyDay(wish) ? wish : { ...wish, occasion: undefined },
    },
    wish: { ...wish, wanted: {} },
  };
}
