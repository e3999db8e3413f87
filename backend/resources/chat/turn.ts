import type { User } from '../../users';
import { partedWith } from './closet/partedWith';
import type { Plan } from './clothes/capsule';
import type { Talk } from './clothes/picks';
import type { Thing } from './clothes/things';
import { type Message, roles } from './messages';
import { type Reading, read } from './reading/read';
import type { Facts, Line } from './script';
import { lastOffer, newestPictures } from './shown';
import { colorMeant } from './text/colorsMeant';
import { mentions, plain } from './text/plainText';
import { wishHeard } from './wish/heard';
import { goOn, keptWish, stillWanted } from './wish/keeping';
import { withCompany, withItNamed } from './wish/meantByIt';
import { withRefusal } from './wish/refused';
import { type Traits, type Wish } from './wish/wish';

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
  /** What the outfits may cost at most, if they are to be cheaper than those before. */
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

/** "Do I have a scarf for that?", when "that" is the wedding of which the user has just told. */
function occasionMeant(text: string, before: readonly Message[]): Pick<Wish, 'occasion' | 'season'> | undefined {
  const [last, former] = before.flatMap(({ wish }) => wish ?? []);
  const isMeant = / for (?:it|this|that) (?:,|$)/.test(text) && last?.occasion !== former?.occasion;
  return isMeant ? { occasion: last.occasion, ...(last.season && { season: last.season }) } : undefined;
}

/** "What would I wear it with?", "what can I wear with them?" */
const withIt = / (?:it|this|that|these|those|them) with(?: from my | in my |[ ,]*$)| wear with (?:it|them) /;
/** "The sienna one! What shoes do I have for that?", "The blouse is nice. Would it work with the skirt?" */
const itNamed = /\bthe .*[.!] .*\b(?:(?:for|to) (?:it|that|them)|(?:it|they) (?:work|go) with)\b/i;

const accepting = /^ (?:(?:ok|okay|oh|ah|well|um|,) )*(?:yes|yeah|yep|sure|go on|please do) /;
const asking = ['which', 'what', 'how', 'why', 'where', 'i know'];

/** "Yeah, go on, something blue" takes up an offer, whatever it reads like. But "yes, how much?" is a question. */
const isAccepted = (typed: string, text: string, before: readonly Message[]) =>
  lastOffer(before)?.option_code === 'show_items' &&
  accepting.test(text) &&
  !mentions(text, asking) &&
  !typed.includes('?');

/** What the user wants by this line alone. */
function wishNow(user: User, reading: Reading, typed: string, before: readonly Message[]): Wish {
  const { act } = reading;
  const text = plain(typed);
  const kept = keptWish(before);
  const now = { ...wishHeard(reading, typed, kept), ...occasionMeant(text, before) };
  // "not brown", of bags, says nothing of shoes
  const { kind } = kept.wanted;
  if (act === 'different' && kind && newestPictures(before)?.itemIds)
    now.unwanted = now.unwanted.map((traits) => ({ kind, ...traits }));
  if (!now.wanted.color) now.wanted = { ...now.wanted, ...colorMeant(user, text, before) };
  return now;
}

/** Adds to a wish that the user has parted with some of their things. */
function withGone(turn: Turn): Turn {
  const gone = [...partedWith(turn), ...(turn.kept.gone ?? [])];
  return gone.length ? { ...turn, kept: { ...turn.kept, gone }, wish: { ...turn.wish, gone } } : turn;
}

export function turnOf(user: User, typed: string, before: readonly Message[]): Turn {
  const text = plain(typed);
  const acts = before.flatMap(({ act }) => act ?? []);
  const line = {
    ...read(typed, acts),
    ...(isAccepted(typed, text, before) && { act: 'yes' }),
    ...(itNamed.test(typed) && { isBesideIt: true }),
  };
  const reading = withRefusal(withItNamed(withCompany(line, typed), typed), user, text, before);
  const isBesideIt = !occasionMeant(text, before) && (reading.isBesideIt || withIt.test(text));
  const now = wishNow(user, reading, typed, before);
  // who names a budget with whatever they say has no more for anything
  const budget = now.budget && { ...now.budget, budget: now.budget };
  const kept = { ...stillWanted(before, now, reading.act), ...budget };
  return withGone({ ...reading, isBesideIt, now, user, typed, text, kept, wish: goOn(kept, now), before });
}
