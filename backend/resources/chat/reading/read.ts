import type { Traits, Wish } from '../wish/wish';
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

function useOf(words: readonly Word[], n: number, act: string): Use {
  const chances = chancesIn(learned.uses, featuresOfWord(words, n, act));
  return learned.uses.names[chances.indexOf(Math.max(...chances))] as Use;
}

/** `acts`: what the lines before it asked for, the last first. */
export function read(typed: string, acts: readonly string[]): Reading {
  const words = wordsIn(typed);
  const [first, next] = guessAct(typed, acts);
  const used = words.map((word, n) => ({ ...word, use: isThing(words, n) ? useOf(words, n, first.act) : undefined }));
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
