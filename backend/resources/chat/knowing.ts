import { type Advice, adviceOn } from './advice';
import type { Meaning } from './meaning';
import { withinReach } from './offers';
import { readWish } from './readWish';
import { inDialogue, withOffer } from './script';
import type { Reply, Turn } from './turn';
import { isEmpty, kindIsIn, type Wish } from './wish';

/** Answers what somebody wants to know of a particular thing. */

/** How sure it has to be that the advice is what they ask for. */
const least = 0.72;
const leastForOthers = 0.85;
/** "Isn't wool itchy?" may look like a wish at first sight. */
const sureOfWish = 0.6;

/** These want to see something: "a coat for a pear shape". */
const wishes: Meaning[] = ['items', 'outfits', 'different', 'others'];

/** These seldom ask for advice. */
const tellings: Meaning[] = [
  'remark',
  'i have',
  'doubt',
  'details',
  'my closet',
  'mishap',
  'good news',
  'complaint',
  'off topic',
  'app',
  'yes',
  'no',
  'bye',
  'thanks',
  'praise',
];

/** Whatever the words are, these never do. */
const never: Meaning[] = [
  'this one',
  'my outfits',
  'price',
  'memory',
  'order',
  'saving',
  'forecast',
  'bad day',
  'who are you',
  'language',
];

/** "Can I wear them to a wedding?" is about what they have just seen. */
const onIt = / (?:wear|with|do|does|would|will|could|are) (?:it|them|they|these|those|that|this) | is (?:that|this) /;
const onOwn = / which of my /;
const ofThings: Meaning[] = ['allowed', 'together', 'suits me', 'what with', 'size', 'details'];

/** What the advice leads to: clothes of a kind, or else outfits. */
function wishOf({ show }: Advice, { user, now, wish, kept }: Turn): Wish | undefined {
  if (!show) return undefined;
  const { unwanted, ...shown } = readWish(show);
  const [[kind], [asked]] = [shown.wanted.kind ?? [''], now.wanted.kind ?? ['']];
  // "a green dress that hides my belly" stays green
  const isSame = kind === asked || kindIsIn(kind, asked);
  const led = { ...wish, ...shown, wanted: { ...(kind && isSame && now.wanted), ...shown.wanted } };
  return withinReach(user, led, kept, new Set()) && led;
}

/** `likeness`: how sure it has to be at least. */
export function knowing(turn: Turn, typed: string, meaning: Meaning, likeness = 0): Reply | undefined {
  if (never.includes(meaning) || onOwn.test(turn.text) || (ofThings.includes(meaning) && onIt.test(turn.text)))
    return undefined;
  const found = adviceOn(typed);
  const isWish = wishes.includes(meaning) && (!turn.isAsked || turn.meanings[0].chance > sureOfWish);
  const isSure = isWish || tellings.includes(meaning) ? leastForOthers : least;
  if (!found || found.likeness < Math.max(isSure, likeness)) return undefined;
  const { text } = found.advice;
  const wish = wishOf(found.advice, turn);
  if (!wish) {
    // "what do I wear for gardening?" has done with the scarves
    const kept = meaning === 'what to wear' ? { ...turn.kept, wanted: {} } : turn.kept;
    return isWish ? undefined : { lines: [{ text }], wish: kept };
  }
  const things = isEmpty(wish.wanted) ? 'looks' : 'clothes';
  if (!isWish && meaning !== 'what with') return { lines: withOffer({ text, offer: things }), wish };
  const dialogue = things === 'looks' ? 'looks_from_description' : 'items_in_sf_from_description';
  return { lines: [{ text }, ...inDialogue(dialogue, 'typed')!], wish };
}
