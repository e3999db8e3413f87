import chatWords from '../../../content/chatWords.json';
import type { Phrase, Sign } from './phrases';

/** Splits a text into what is wanted and what is refused. */

export interface Part {
  /** `isRead`: the reader has told what it's there for. */
  phrases: (Phrase & { isRead?: boolean })[];
  isRefused: boolean;
}

const looks: Sign[0][] = ['shape', 'color', 'material', 'tone'];

/** The last word before a phrase that isn't just "a", "so" or "wear". */
function wordBefore(phrases: readonly Phrase[], n: number) {
  let at = n - 1;
  while (at > 0 && chatWords.small_words.includes(phrases[at].phrase)) at--;
  return phrases[at]?.phrase;
}

/** "My feet are wide", "wide feet" */
function isOfPeople(phrases: readonly Phrase[], n: number) {
  const before = phrases.slice(0, n).findLast(({ phrase }) => !being.includes(phrase))?.phrase ?? '';
  return [before, phrases[n + 1]?.phrase].some((word) => chatWords.not_worn.includes(word));
}
const being = ['is', 'are', ...chatWords.small_words];

/** Refuses what follows a "no" or "too", unless the reader knows better, and leaves out how people look: "I'm short", "gray hair", "my feet are wide". */
export function refined(parts: readonly Part[]): Part[] {
  const all = parts.flatMap(({ phrases, isRefused }) => phrases.map((phrase) => ({ ...phrase, isRefused })));
  const found: Part[] = [];
  let wasRefused = false;
  for (const [n, { phrase, signs, isRead, isRefused }] of all.entries()) {
    const before = signs.length ? wordBefore(all, n) : '';
    const last = signs.length && !phrase.startsWith('not') ? all[n - 1]?.phrase : ''; // "no, not that short"
    const next = signs.length ? all[n + 1]?.phrase : '';
    const isTheirs = signs.length > 0 && last !== 'wear' && isOfPeople(all, n);
    // "too much for a wedding" is about the wedding
    const isMeasure = ['too', 'enough'].includes(before) && signs.some(([field]) => field === 'occasion');
    const isNewNo = last === 'no' || (chatWords.refusals.includes(before) && !isMeasure);
    const isNo: boolean =
      isRead || !signs.length
        ? isRefused
        : isNewNo ||
          (last === 'or' && wasRefused) || // "no pink or blue"
          chatWords.refusals_after.includes(next); // "wool allergy"
    if (signs.length) wasRefused = isNo;
    // "not a trench, and not black" refuses all that is black
    const isNext = isNo && isNewNo && found.at(-1)?.phrases.some((one) => one.signs.length);
    if (isNext || found.at(-1)?.isRefused !== isNo) found.push({ phrases: [], isRefused: isNo });
    found.at(-1)!.phrases.push({ phrase, signs: signs.filter(([field]) => !isTheirs || !looks.includes(field)) });
  }
  return found;
}
