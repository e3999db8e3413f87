import { materialOf } from '../../../content/catalog';
import chatWords from '../../../content/chatWords.json';

import { garmentMeant } from '../shown';
import type { Meaning } from '../text/meaning';
import { mentions, plain, startsWith } from '../text/plainText';
import { saidBefore, type Turn } from '../turn';

import { type Advice, adviceOn, verbatim } from './advice';

/** Whether an advice is what the user asks for, in this talk. */

/** How sure that has to be. */
const least = 0.72;
/** Where the words mostly mean something else. */
const leastElse = 0.85;

/** Messages with these meanings seldom ask for advice. */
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
  'price',
  'care',
  'stains',
  'second hand',
  'avoid',
];

/** Whatever the words are, these never ask for it. */
const never: Meaning[] = [
  'knots',
  'this one',
  'my outfits',
  'memory',
  'order',
  'saving',
  'forecast',
  'bad day',
  'who are you',
  'language',
];

const wishes: Meaning[] = ['items', 'outfits', 'different', 'others'];
/** "Isn't wool itchy?" may look like a wish at first sight. */
const judging = ['is', 'are', 'does', 'do i', 'can i', 'could i', 'should i', 'may i', 'why'];

/** Whether the user wants to see something: "a coat for a pear shape". */
export const wantsToSee = ({ text }: Turn, meaning: Meaning) => wishes.includes(meaning) && !startsWith(text, judging);

const ofThings: Meaning[] = ['allowed', 'together', 'suits me', 'what with', 'size', 'details'];
/** "Can I wear them to a wedding?" is about what the user has just seen. */
const onIt = / (?:wear|do|does|would|will|could|can|are) (?:it|them|they|these|those|that|this) | is (?:that|this) /;
const withIt = / with (?:it|them|these|those|that|this) /;
const onOwn = / which of my | how many .*(?:do i|have i) (?:already |still )?(?:have|own|got) /;

const leaning = [...chatWords.it, 'they', 'then', 'there', 'instead'];

/** A question of fewer words leaves out what it's about. */
const shortest = 8;

/** What was shown so many messages ago may still be "it". */
const recent = 6;

/** What a text can be about that doesn't name it: "what length should they be then?", "how do I wash that?" */
function subjectsOf(turn: Turn): string[] {
  const { text, isAsked, before, now, kept } = turn;
  if (!isAsked || !(mentions(text, leaning) || text.trim().split(' ').length < shortest)) return [];
  const asked = before[0]?.lookIds ? undefined : saidBefore(before)[0];
  if (now.wanted.kind) return asked ? [asked] : []; // "what tops are good then?"
  const isShown = before.slice(0, recent).some(({ itemIds, garmentIds }) => itemIds ?? garmentIds);
  const garment = isShown ? garmentMeant(turn) : undefined;
  const [kind, material] = garment ? [garment.cut.split('/')[0], materialOf(garment)] : [];
  const named = [asked, kept.wanted.kind?.[0], kind && `${material ?? ''} ${kind}`, material, kind];
  return named.flatMap((subject) => subject ?? []);
}

/** `likeness`: how sure it has to be at least. */
export function fittingAdvice(turn: Turn, typed: string, meaning: Meaning, likeness: number): Advice | undefined {
  const { text } = turn;
  const isNever = never.includes(meaning) && (likeness < verbatim || meaning === 'bad day');
  if (isNever || onOwn.test(text)) return undefined;
  const isElse = wantsToSee(turn, meaning) || tellings.includes(meaning) || withIt.test(text);
  // "is that too much? I don't want to outshine her"
  const isOnIt = ofThings.includes(meaning) && onIt.test(text);
  const named = isOnIt ? typed.split(/(?<=[.?!])\s+/).filter((sentence) => !onIt.test(plain(sentence))) : [typed];
  const isTelling = [...tellings, ...wishes].includes(meaning);
  const found = named.length ? adviceOn(named.join(' '), { isTelling }) : undefined;
  const fits = found && found.likeness >= Math.max(isElse ? leastElse : least, likeness);
  if (fits && !mentions(text, leaning)) return found.advice;
  const further = subjectsOf(turn)
    .flatMap((about) => adviceOn(typed, { about }) ?? [])
    .filter((one) => one.likeness >= Math.max(leastElse, likeness));
  // "how do I tie it?" is about the scarf, not about ties
  const [best] = [...(fits ? [found] : []), ...further].sort((a, b) => b.common - a.common);
  return best?.advice;
}
