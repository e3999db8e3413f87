import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import type { Plan } from './clothes/capsule';
import type { Talk } from './clothes/picks';
import { type Message, roles } from './messages';
import type { Facts, Line } from './script';
import { garmentSeen, lastOffer, newestPictures, placeIn } from './shown';
import { colorMeant } from './text/colorsMeant';
import { type Focus, focusOf, wishIn } from './text/focus';
import type { Meaning } from './text/meaning';
import { mentions, plain } from './text/plainText';
import { readWish } from './text/readWish';
import { goOn, stillWanted } from './wish/keeping';
import type { Traits, Wish } from './wish/wish';

/** What the user has just typed, together with the talk so far. */
export interface Turn extends Focus {
  user: User;
  /** The clauses that count, in the form that text/plainText.ts makes. */
  text: string;
  /** What the user wants by this message alone (`now`), and together with the talk before (`wish`). */
  now: Wish;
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
  /** What is shown instead if the shops have nothing within the budget. */
  instead?: Wish;
  /** Nothing that the user has seen already is shown. */
  wantsOthers?: boolean;
  garment?: Talk['garment'];
  company?: Traits;
  change?: Talk['change'];
  /** Clothes for several days, still to be chosen by clothes/capsule.ts. */
  plan?: Plan;
  /** What the answer shows, if that is certain already. */
  garmentIds?: number[];
  itemIds?: number[];
  lookIds?: number[];
}

/** Finds the answer to one meaning. */
export type Responder = (turn: Turn) => Reply;

/** What the user has said so far, as it was typed, the newest first. */
export const saidBefore = (before: readonly Message[]) =>
  before.flatMap(({ role, text = '' }) => (role === roles.user ? text : []));

/** "Not a dress, I live on a bike" gives a reason, and asks for nothing to wear on it. */
const reason = / because .*| , (?:i|im|we|my|he|she) .*/;
const comparison = / (?:looks? like|after \d+ years) .*/;

/** "Would the boots work, too?" isn't about the office. */
const suitingVerb =
  / (?:would|will|could|do|does|might)(?: (?!i |we |you )[^,]*?)?(?<! (?:to|for|at|my|after|from)) work (?:$|,|with|too|as|in|on|for|there|together|then) /;

/** "Isn't that for golf?" */
const doubtfulUse = / (?:is|are) (?:it|that|this|they|those|these) (?:(?:just|only|more|not|rather) )?for /;

function withoutAsides(now: Wish, text: string): Wish {
  const { occasion, ...others } = now;
  if (doubtfulUse.test(text)) return others;
  if (occasion === 'work' && suitingVerb.test(`${text} `)) return others;
  const asked = text.replace(comparison, ' ').replace(now.unwanted.length ? reason : comparison, ' ');
  return occasion && asked !== text && !readWish(asked).occasion ? others : now;
}

/** "Does linen wrinkle?", then "show me some": what the user has just asked about. */
function thingMeant(text: string, before: readonly Message[]): Traits | undefined {
  const isOpen = before[0] && !before[0].itemIds && !before[0].lookIds && !before[0].garmentIds;
  if (!isOpen || lastOffer(before)) return undefined; // what she has offered herself is kept already
  if (!mentions(text, ['show me some', 'show me one', 'show me a few', 'show some'])) return undefined;
  const { kind, material, color } = readWish(saidBefore(before)[0]).wanted;
  if (kind) return undefined;
  return material ? { material } : color?.length === 1 ? { color } : undefined;
}

const sameColor = /(?:in )?(?:the )?same colou?r (?:as|like) (.*)/i;

/** "A bag in the same color as the shoes" as "a bag in navy". */
const withColorNamed = (typed: string, user: User, before: readonly Message[]) =>
  typed.replace(sameColor, (all, model: string) => {
    const garment = garmentSeen({ user, before }, readWish(model).wanted);
    return garment ? `in ${garment.color}` : all;
  });

/** "And with what skirt?" asks for the skirt. */
const withThingAsked = (typed: string) =>
  typed.replace(/\bwith ((?:what|which) (?:kind of )?\w+)(?=\W*$)/i, '$1 with it');

/** "Next: work", or "ok, something totally different" */
const nextTopic =
  /(?:^|[.!,] )(?:(?:ok|okay|great|good|cool|so|and|right),? )*(?:next(?: thing| topic| question)?[:,]|(?:now )?something (?:totally |completely )?different|different topic|new topic|moving on|next thing)/i;

/** Meanings that can take up the stylist's offer. */
const takings: Meaning[] = ['yes', 'items', 'outfits', 'different', 'others', 'which'];

/** "The second outfit", after other pictures: the talk as it was when the outfits were shown. */
function talkMeant(typed: string, talk: readonly Message[]) {
  const [, which = ''] = / the (\S+) outfit /.exec(plain(typed)) ?? [];
  const isGoingBack = placeIn(` ${which} `) !== undefined && !newestPictures(talk)?.lookIds;
  return isGoingBack
    ? talk.slice(
        Math.max(
          0,
          talk.findIndex(({ lookIds }) => lookIds),
        ),
      )
    : talk;
}

export function turnOf(user: User, typed: string, talk: readonly Message[]): Turn {
  const before = talkMeant(typed, talk);
  const focus = focusOf(withThingAsked(withColorNamed(typed, user, before)));
  const { said, meanings } = focus;
  const text = plain(said);
  const now = withoutAsides(wishIn(focus), text);
  if (!now.wanted.color) now.wanted = { ...now.wanted, ...colorMeant(user, text, before) };
  const thing = now.wanted.kind ? undefined : thingMeant(text, before);
  now.wanted = { ...thing, ...now.wanted };
  const asksForOthers = ['items', 'different'].includes(meanings[0].meaning) && !mentions(text, ['instead', 'with']);
  const takesUp = !now.wanted.kind && takings.includes(meanings[0].meaning);
  const still = stillWanted(before, now, asksForOthers, takesUp);
  if (mentions(text, chatWords.same_price)) now.most = still.most;
  const isNext = nextTopic.test(typed);
  const kept =
    isNext || (thing && !thing.color) ? { ...still, wanted: {}, ...(isNext && { occasion: undefined }) } : still;
  return { ...focus, user, text, now, wish: goOn(kept, now), kept, before };
}
