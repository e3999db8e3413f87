import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import { withGone } from './closet/partedWith';
import type { Plan } from './clothes/capsule';
import type { AnyGarment, Talk } from './clothes/picks';
import { eachIn, type Thing } from './clothes/things';
import { type Message, roles } from './messages';
import { type Reading, read } from './reading/read';
import type { Facts, Line } from './script';
import { garmentsOf, newestPictures, recent } from './shown';
import { colorMeant } from './text/colorsMeant';
import { mentions, plain } from './text/plainText';
import { wishHeard } from './wish/heard';
import { goOn, keptWish, stillWanted } from './wish/keeping';
import { withCompany } from './wish/meantByIt';
import { wishOfShown, withRefusal } from './wish/refused';
import { kindsBeside, noWish, type Traits, type Wish } from './wish/wish';

/** What the user has just typed, together with the talk so far. */
export interface Turn extends Reading {
  user: User;
  typed: string;
  /** The same in the form that text/plainText.ts makes. */
  text: string;
  /** What they said before the question, if only that is answered. */
  said?: string;
  /** What the user wants by this message and the talk before. */
  wish: Wish;
  /** What the user wanted before. */
  kept: Wish;
  /** The talk so far, the newest first. */
  before: readonly Message[];
  /** What goes into the outfit that the line changes, if other things were shown since that. */
  forOutfit?: readonly AnyGarment[];
}

export interface Reply {
  lines: Line[];
  /** Fills the placeholders of the texts. */
  facts?: Facts;
  /** What the user wants from now on. */
  wish?: Wish;
  /** What the stylist offers to show, or the user has asked about. It's wanted if the user says yes. */
  offer?: Wish;
  /** What is shown instead if the shops have nothing within the budget. */
  instead?: Wish;
  /** Nothing that the user has seen already is shown. */
  wantsOthers?: boolean;
  /** What the clothes or outfits may cost at most, if they are to be cheaper than those before. */
  most?: number;
  garment?: Talk['garment'];
  garments?: Talk['garments'];
  company?: Traits;
  change?: Talk['change'];
  /** Clothes for several days, still to be chosen by clothes/capsule.ts. */
  plan?: Plan;
  /** What the answer shows, if that is certain already. */
  garmentIds?: number[];
  itemIds?: number[];
  lookIds?: number[];
  /** The user was right to complain. */
  isSorry?: boolean;
  /** What the message was taken for. */
  act?: string;
  /** What the talk is about from now on, the main thing first. If it's missing, what the message names. */
  things?: Thing[];
  /** What the user has chosen to wear. */
  chosen?: Message['chosen'];
}

/** Finds the answer to one meaning. */
export type Responder = (turn: Turn) => Reply;

/** What the user has said so far, as it was typed, the newest first. */
export const saidBefore = (before: readonly Message[]) =>
  before.flatMap(({ role, text = '' }) => (role === roles.user ? text : []));

/** What the user wants by this line alone. */
function wishNow(user: User, reading: Reading, typed: string, before: readonly Message[]): Wish {
  const { act } = reading;
  const text = plain(typed);
  const kept = keptWish(before);
  const seen = before
    .slice(0, recent)
    .flatMap((message) => garmentsOf(user, message))
    .flatMap((garment) => ('price' in garment ? garment.price : []));
  const heard = wishHeard(reading, typed, kept, seen);
  const now = { ...heard, ...wishOfShown(heard, act, user, text, before) };
  // "not brown", of bags, says nothing of shoes. But "I hate green" does
  const kind = now.wanted.kind ?? kept.wanted.kind;
  if (['different', 'complaint'].includes(act) && kind && newestPictures(before)?.itemIds)
    now.unwanted = now.unwanted.map((traits) => ({ kind, ...traits }));
  if (!now.wanted.color?.length) now.wanted = { ...now.wanted, ...colorMeant(user, text, before) };
  if (now.wanted.kind) now.wanted.kind = kindsBeside([...kept.unwanted, ...now.unwanted], now.wanted.kind);
  return { ...now, ...eachIn(typed, now.wanted) };
}

/** What the user still wants from before. A budget that they name with whatever they say holds for all that comes. */
function wishBefore(now: Wish, act: string, text: string, before: readonly Message[]): Wish {
  const kept = mentions(text, chatWords.anew) ? noWish : stillWanted(before, now, act);
  return { ...kept, ...(now.budget && { ...now.budget, budget: now.budget }) };
}

export function turnOf(user: User, typed: string, before: readonly Message[]): Turn {
  const text = plain(typed);
  const acts = before.flatMap(({ act }) => act ?? []);
  const reading = withRefusal(withCompany(read(typed, acts), typed, before), user, text, before);
  const now = wishNow(user, reading, typed, before);
  const kept = wishBefore(now, reading.act, text, before);
  return withGone({ ...reading, now, user, typed, text, kept, wish: goOn(kept, now), before });
}
