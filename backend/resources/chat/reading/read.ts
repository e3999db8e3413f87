import { isTrait, type Traits, type Wish } from '../wish/wish';
import { featuresOfTopic, featuresOfWord, isThing, type Word, wordsIn } from './features';
import { learned } from './learned';
import { guessAct } from './likelihood';
import { chancesIn } from './net';
import { readWish } from './readWish';
import { likeliestTopic } from './topics';

/** What a typed line asks for. */
export interface Reading {
  act: string;
  /** How sure that is, from 0 to 1, and what else it could be. */
  chance: number;
  second: string;
  /** What the user wants by this line alone. */
  now: Wish;
  /** What that is to go with: "shoes for the green dress", "with it". */
  beside: Traits;
  isBesideIt: boolean;
}

/** What a word is there for: it names something wanted, refused, to go with, or only mentioned. */
export const uses = ['', '-', '=', '~'] as const;
export type Use = (typeof uses)[number];

/** It has to be that sure: what is refused by mistake spoils the whole talk. */
const leastRefusal = 0.55;

function likeliestUse(chances: readonly Float32Array[]): Use {
  const { names } = learned.uses;
  // "the green coat" is one thing
  const together = names.map((_, n) => chances.reduce((product, all) => product * all[n], 1) ** (1 / chances.length));
  const best = Math.max(...together);
  const use = names[together.indexOf(best)] as Use;
  const isSure = best / together.reduce((sum, chance) => sum + chance, 0) > leastRefusal;
  return use === '-' && !isSure ? '~' : use;
}

const hasTrait = (word?: Word) => word?.signs.some(([field]) => isTrait(field)) === true;

const isLook = (word?: Word) => word?.signs.some(([field]) => isTrait(field) && field !== 'kind') === true;

/** Where the words that are there for the same end: "the green coat", "gold or tan". */
function endOfThing(words: readonly Word[], start: number) {
  let end = start + 1;
  for (;;)
    if (hasTrait(words[end - 1]) && hasTrait(words[end])) end++;
    else if (isLook(words[end - 1]) && words[end]?.word === 'or' && isLook(words[end + 1])) end += 2;
    else return end;
}

/** What each word that names something is there for. */
function usesOf(words: readonly Word[], act: string): (Use | undefined)[] {
  const uses: (Use | undefined)[] = [];
  while (uses.length < words.length) {
    const start = uses.length;
    const end = endOfThing(words, start);
    const chancesOf = (_: Word, n: number) => chancesIn(learned.uses, featuresOfWord(words, start + n, act));
    const use = isThing(words, start) ? likeliestUse(words.slice(start, end).map(chancesOf)) : undefined;
    uses.push(...Array<typeof use>(end - start).fill(use));
  }
  return uses;
}

export function read(typed: string, acts: readonly string[]): Reading {
  const words = wordsIn(typed);
  const [first, next] = guessAct(typed, acts);
  const uses = usesOf(words, first.act);
  const used = words.map((word, n) => ({ ...word, use: uses[n] }));
  return { ...first, second: next.act, ...readWish(typed, used) };
}

/** Small talk can be about anything. */
const talk = ['remark', 'complaint', 'doubt', 'no', 'joke'];

/** What a line with that act is about, or else one of its sentences. Below the least chance, it's none of the topics. */
export function topicOf(typed: string, act: string, least = talk.includes(act) ? 0.3 : 0.2): string | undefined {
  const best = likeliestTopic(learned.topics, act, featuresOfTopic(wordsIn(typed)));
  if (best && best.chance > least) return best.topic;
  const sentences = typed.split(/(?<=[.!?])\s+/);
  return sentences.length > 1 ? sentences.map((one) => topicOf(one, act, least)).find(Boolean) : undefined;
}

/** How sure it is what a line with that act asks for and is about, from 0 to 1. */
export function surenessOf(typed: string, { act, chance }: Pick<Reading, 'act' | 'chance'>): number {
  const best = likeliestTopic(learned.topics, act, featuresOfTopic(wordsIn(typed)));
  return best ? Math.sqrt(chance * Math.max(best.likeness, 0)) : 1;
}
