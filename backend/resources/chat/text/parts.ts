import chatWords from '../../../content/chatWords.json';
import { isTrait } from '../wish/wish';
import type { Phrase, Sign } from './phrases';

/** Splits a text into what is wanted and what is refused. */

export interface Part {
  phrases: Phrase[];
  isRefused: boolean;
}

const looks: Sign[0][] = ['shape', 'color', 'material', 'tone'];

/** The last word before a phrase that isn't just "a", "so" or "wear". */
function wordBefore(phrases: readonly Phrase[], n: number) {
  let at = n - 1;
  while (at > 0 && chatWords.small_words.includes(phrases[at].phrase)) at--;
  return phrases[at]?.phrase;
}

/** Refuses also what follows a "no" or "too", and leaves out how people look: "I'm short", "gray hair", "my feet are wide". */
export function refined(parts: readonly Part[]): Part[] {
  const all = parts.flatMap(({ phrases, isRefused }) => phrases.map((phrase) => ({ ...phrase, isRefused })));
  const found: Part[] = [];
  let wasRefused = false;
  let isOver = false;
  for (const [n, { phrase, signs, isRefused: isOfRefused }] of all.entries()) {
    // "no blazers, a warm one" refuses nothing warm
    if (phrase === ',') isOver = true;
    if (signs.some(([field]) => isTrait(field) || field === 'occasion')) isOver = false;
    const isRefused = isOfRefused && !isOver;
    const before = signs.length ? wordBefore(all, n) : '';
    const last = signs.length && !phrase.startsWith('not') ? all[n - 1]?.phrase : ''; // "no, not that short"
    const next = signs.length ? all[n + 1]?.phrase : '';
    const isOfPeople = last !== 'wear' && [before, next].some((word) => chatWords.not_worn.includes(word));
    // "too much for a wedding" is about the wedding
    const isMeasure = ['too', 'enough'].includes(before) && signs.some(([field]) => field === 'occasion');
    const isNewNo = last === 'no' || (chatWords.refusals.includes(before) && !isMeasure);
    const isNo: boolean =
      isRefused ||
      isNewNo ||
      (last === 'or' && wasRefused) || // "no pink or blue"
      chatWords.refusals_after.includes(next); // "wool allergy"
    if (signs.length) wasRefused = isNo;
    // "not a trench, and not black" refuses all that is black
    const isNext = isNewNo && found.at(-1)?.phrases.some((one) => one.signs.length);
    if (isNext || found.at(-1)?.isRefused !== isNo) found.push({ phrases: [], isRefused: isNo });
    found.at(-1)!.phrases.push({ phrase, signs: signs.filter(([field]) => !isOfPeople || !looks.includes(field)) });
  }
  return found;
}
