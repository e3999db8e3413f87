import { areOwnShown, garmentsShown, isPointing } from '../shown';
import type { Meaning } from '../text/meaning';
import { mentions, startsWith } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { has } from '../wish/wish';

/** Questions that are known by their words, and the tests for them. */

export interface Asked extends Turn {
  meaning: Meaning;
  /** The user speaks of their own clothes. */
  isOwn: boolean;
  /** The user owns what the message names. */
  isOwned: boolean;
}
export type Test = (asked: Asked) => boolean;

export const all =
  (...tests: Test[]): Test =>
  (asked) =>
    tests.every((test) => test(asked));
export const any =
  (...tests: Test[]): Test =>
  (asked) =>
    tests.some((test) => test(asked));
export const not =
  (test: Test): Test =>
  (asked) =>
    !test(asked);
export const says =
  (...words: readonly string[]): Test =>
  ({ text }) =>
    mentions(text, words);
export const begins =
  (...words: readonly string[]): Test =>
  ({ text }) =>
    startsWith(text, words);
export const means =
  (...meanings: readonly Meaning[]): Test =>
  ({ meaning }) =>
    meanings.includes(meaning);

export const isOwn: Test = (asked) => asked.isOwn;
export const isOwned: Test = (asked) => asked.isOwned;
export const isAsked: Test = (asked) => asked.isAsked;
export const points: Test = ({ text }) => isPointing(text);
export const isAboutShown: Test = (asked) => garmentsShown(asked).length > 0;
/** "Are trench coats ok?", about trench coats. */
export const isOfShownKind: Test = (asked) => {
  const [shown] = garmentsShown(asked);
  return shown !== undefined && has(shown, asked.now.wanted);
};
export const areTheirsShown: Test = ({ user, before }) => areOwnShown(user, before);
export const isShort: Test = ({ text }) => text.replaceAll(' ,', '').trim().split(' ').length < 5;
export const namesKind: Test = ({ now }) => now.wanted.kind !== undefined;
export const namesColor: Test = ({ now }) => now.wanted.color !== undefined;
export const isGeneral: Test = ({ now }) => !now.wanted.kind && !now.occasion && !now.season;
export const asksForColor: Test = ({ text }) => / (?:what|which) color /.test(text);
export const isOfCompany = says('go with', 'go under', 'go over', 'go to', 'go together', 'goes with');

/** An example of the question, how to know it, and its answer. Without an answer, the next question is tried. */
export type Question = [example: string, fits: Test, way: (asked: Asked) => Reply | undefined];

/** The answer to the first question that fits and has one. */
export function answerTo(questions: readonly Question[], asked: Asked): Reply | undefined {
  for (const [, fits, way] of questions) {
    const reply = fits(asked) ? way(asked) : undefined;
    if (reply) return reply;
  }
  return undefined;
}
