import { catalogItem } from '../../content/catalog';
import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import type { Message, Option } from './messages';
import { garmentWith, type Talk } from './picks';
import { mentions, plain, startsWith } from './plainText';
import { readWish } from './readWish';
import { type Facts, type Line, type Topic, topicOf } from './script';
import { goOn, noWish, type Traits, type Wish } from './wish';

/** What the user has just typed, and where it meets the talk. */
export interface Turn {
  user: User;
  text: string;
  /** What they want by these words alone, and by all that they have said. */
  now: Wish;
  wish: Wish;
  /** What they wanted before. */
  kept: Wish;
  /** Their words say something of what they want. */
  isWish: boolean;
  isQuestion: boolean;
  topic?: Topic;
  /** The talk so far, the newest first. */
  before: readonly Message[];
}

export interface Reply {
  lines: Line[];
  /** What the texts tell of it. */
  facts?: Facts;
  /** What the user wants from now on. */
  wish?: Wish;
  /** They have seen enough of the last ones. */
  wantsOthers?: boolean;
  garment?: Talk['garment'];
  company?: Traits;
  /** What the answer shows, if that is certain already. */
  garmentIds?: number[];
  itemIds?: number[];
}

/** One way to take a text; undefined if it can't be meant so. */
export type Way = (turn: Turn) => Reply | undefined;

/** After so many messages the talk has moved on. */
const recent = 8;

export const keptWish = (before: readonly Message[]): Wish => before.find(({ wish }) => wish)?.wish ?? noWish;

const thatColor = ['the same', ...chatWords.it].map((it) => `${it} color`);

/** The color that the talk was about last: the user's own word for it counts before the stylist's. */
function colorMeant(before: readonly Message[]): Traits {
  const colorIn = (message?: Message) => readWish(message?.text ?? '').wanted.color;
  const asked = (answer: Message) => before.find(({ message_id }) => message_id === answer.answers);
  for (const message of before.slice(0, recent)) {
    const color = colorIn(asked(message)) ?? colorIn(message);
    if (color) return { color };
  }
  return {};
}

export function turnOf(user: User, said: string, before: readonly Message[]): Turn {
  const text = plain(said);
  const now = readWish(said);
  const [asked, company] = said.split(/ with /i).map((part) => readWish(part).wanted);
  if (company?.kind && asked.color && !asked.kind) now.wanted = asked; // "brown or black with a blue suit?"
  if (!now.wanted.color && mentions(text, thatColor)) now.wanted = { ...now.wanted, ...colorMeant(before) };
  const kept = keptWish(before);
  const { wanted, unwanted, ...circumstances } = now;
  // "what shoes?" wants to see some
  const isWhichOne = startsWith(
    text,
    (wanted.kind ?? []).flatMap((kind) => [`what ${kind}`, `which ${kind}`]),
  );
  const isQuestion = startsWith(text, chatWords.questions) && !mentions(text, chatWords.requests) && !isWhichOne;
  return {
    user,
    text,
    now,
    wish: goOn(kept, now),
    kept,
    isWish: Object.keys({ ...wanted, ...circumstances }).length + unwanted.length > 0,
    isQuestion,
    topic: topicOf(text, now, isQuestion),
    before,
  };
}

/** The garment that they talk about: the one they sent, named or chose last. */
export function garmentIn(user: User, said: readonly Message[]): Talk['garment'] {
  for (const { about, aboutItem, garmentIds, itemIds = [] } of said) {
    const own = garmentWith(user, about ?? garmentIds?.[0]);
    const item = aboutItem ?? (itemIds.length === 1 ? itemIds[0] : undefined);
    if (own || item) return own ?? catalogItem(item!);
  }
  return undefined;
}

/** The garments that they have seen last. */
export function garmentsShown({ user, before }: Turn): NonNullable<Talk['garment']>[] {
  const shown = before.slice(0, recent).find(({ itemIds, garmentIds }) => itemIds?.length || garmentIds?.length);
  const garments = shown?.garmentIds?.map((id) => garmentWith(user, id)) ?? shown?.itemIds?.map(catalogItem) ?? [];
  return garments.filter((garment) => garment !== undefined);
}

/** The one that they mean by "it". */
export const garmentMeant = (turn: Turn) =>
  garmentIn(turn.user, turn.before.slice(0, recent)) ?? garmentsShown(turn)[0];

/** The dialogue that still waits for a word of the user's. */
export const openDialogue = ([newest]: readonly Message[]) =>
  newest?.context?.dialogue_end ? undefined : newest?.context?.dialogue_sequence;

/** What the stylist has just offered, unless only the app can do that. */
export const lastOffer = ([newest]: readonly Message[]): Option | undefined =>
  newest?.context?.dialogue_options?.find((option) => !option.app_action);

/** What she showed last, or has just offered to show. */
export function lastShown(before: readonly Message[]): 'looks' | 'items' | undefined {
  const offered = lastOffer(before)?.option_code;
  if (offered === 'show_looks') return 'looks';
  if (offered === 'show_items') return 'items';
  const shown = before.slice(0, recent).find(({ itemIds = [], lookIds = [] }) => itemIds.length + lookIds.length > 0);
  return shown && (shown.lookIds?.length ? 'looks' : 'items');
}
