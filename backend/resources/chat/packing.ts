import chat from '../../content/chat.json';
import closetWords from '../../content/closetWords.json';
import type { User } from '../../users';
import type { Meaning } from './meaning';
import type { Message } from './messages';
import { mentions, plain, startsWith } from './plainText';
import { inDialogue, listed, nameOf, toMeaning } from './script';
import { garmentsIn, newestPictures, type Reply, type Turn } from './turn';
import { has, lookStyleOf, noWish, type Wish } from './wish';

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

/** What they can mean when they name several days: "is it cold next week?" asks for no clothes. */
const meant: Meaning[] = [
  'packing',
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

/** "What do I have to buy for it?" */
function listingNew(user: User, plan: Message): Reply {
  const bought = garmentsIn(user, [plan]).filter((thing) => 'id' in thing);
  const facts = { bought: [listed(bought.map(nameOf))], sum: [`${bought.reduce((sum, { price }) => sum + price, 0)}`] };
  return {
    lines: chat.wishes[bought.length ? 'to_buy' : 'nothing_to_buy'],
    facts,
    itemIds: bought.map(({ id }) => id),
  };
}

/** A few things for several days, if they ask for that, or for a change of what they have got. */
export function packing(turn: Turn, meaning: Meaning): Reply | undefined {
  const { user, text, now, before } = turn;
  const last = before.slice(0, 5).find(({ line = '' }) => plans.includes(line));
  const isAnswer = last !== undefined && newestPictures(before) === last;
  const isOfBag = (meaning === 'packing' || isAnswer) && `${now.wanted.kind}` === 'bag'; // "I only have a small bag"
  const [isFew, isMore] = [mentions(text, closetWords.fewer), mentions(text, closetWords.further)];
  const isTooMany = isAnswer && isFew; // "that's too many tops"
  if ((now.wanted.kind && !isOfBag && !isTooMany) || startsWith(text, closetWords.definitions)) return undefined;
  const isChanged = last && meaning !== 'remark' && !now.formality && (isFew || isMore); // but not "less formal"
  const isAdded = mentions(text, ['too', 'also', 'something for', 'and for']);
  const evening = isForAnyDay(now) ? (mentions(text, ['evening', 'night']) ? 'dinner' : undefined) : now.occasion;
  const isDetail =
    isAnswer && (now.season ?? now.formality ?? now.unwanted[0] ?? (isAdded && (now.occasion ?? evening)));
  if (isAnswer && !isChanged && !isDetail && ['outfits', 'my outfits'].includes(meaning))
    return { lines: inDialogue('item_advice', 'days')! };
  if (isAnswer && mentions(text, closetWords.to_buy)) return listingNew(user, last);
  const isAgain = isAnswer && mentions(text, ['what do i take', 'what do i bring', 'what should i take']);
  const isPlanned = isAgain || meaning === 'packing' || (meant.includes(meaning) && mentions(text, closetWords.plans));
  if (!isPlanned && !isChanged && !isDetail) return undefined;

  const span = spanOf(turn);
  const usual = isFew ? 5 : span === 'the weekend' || short.test(span) ? 6 : 7;
  const shown = last && (isChanged || isDetail) ? garmentsIn(user, [last]) : [];
  const places = shown.length + (shown.some((thing) => has(thing, { kind: ['outerwear'] })) ? 0 : 1);
  const pointedAt = before.filter(({ line }) => line === chat.chosen[0].text[0]);
  const said = before.filter(({ answers }) => !answers);
  const evenings = said.flatMap((message) => (message.wish && !isForAnyDay(message.wish) ? message.wish.occasion : []));
  // "in June" still holds when there's a dinner, too
  const wish = isForAnyDay(now) && !isTooMany ? turn.wish : turn.kept;
  const isTipped = now.season === 'winter' || (now.season && now.occasion === 'a vacation');
  const tip = meaning === 'packing' && isTipped ? toMeaning('packing', text, now).slice(0, 1) : [];
  return {
    lines: mentions(text, ['outfit']) ? inDialogue('item_advice', 'days')! : tip,
    plan: {
      span,
      // the coat's place counts, even if none is taken along
      count: isChanged ? Math.max(4, places + (isFew ? -2 : 2)) : usual,
      chosen: [...pointedAt.flatMap((message) => garmentsIn(user, [message])), ...shown],
      shown,
      evening: isFew ? undefined : (evening ?? evenings.at(0)),
      isRefused: isDetail && now.unwanted.length > 0,
      isEveningNew: evening !== undefined,
      isRainy: [text, ...said.map((message) => plain(message.text ?? ''))].some((one) =>
        mentions(one, ['rain', 'rainy']),
      ),
      wish: isForAnyDay(wish) ? wish : { ...wish, occasion: undefined },
    },
    wish: { ...wish, wanted: {} },
  };
}
