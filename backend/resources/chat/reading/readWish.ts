import { type Part } from '../text/parts';
import { traitsIn, wishOf } from '../text/readWish';
import { isTrait } from '../wish/wish';
import { isPronoun, type Word } from './features';
import type { Reading, Use } from './read';

export type UsedWord = Word & { use?: Use };

/** Reads what the user wants from the words of a line, by what each is there for. */
export function readWish(typed: string, words: readonly UsedWord[]): Pick<Reading, 'now' | 'beside' | 'isBesideIt'> {
  const parts: Part[] = [];
  let last: Use | undefined = '';
  for (const { word, signs, use } of words) {
    const isNew = use !== undefined && use !== last;
    if (isNew || !parts.length) parts.push({ phrases: [], isRefused: use === '-' });
    if (use !== undefined) last = use;
    // "my cousin gets married in June" names what it's for, though it's a story
    const isNamed = last !== '=' && last !== '~';
    const named = isNamed ? signs : signs.filter(([field]) => !isTrait(field));
    parts.at(-1)!.phrases.push({ phrase: word, signs: named, isRead: use !== undefined });
  }
  const besides = words.filter(({ use }) => use === '=');
  return {
    now: wishOf(parts, typed),
    beside: traitsIn({ phrases: besides.map(({ word, signs }) => ({ phrase: word, signs })), isRefused: false }),
    isBesideIt: besides.some(isPronoun),
  };
}
