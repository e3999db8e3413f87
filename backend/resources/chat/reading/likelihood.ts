import { isQuestion } from './asking';
import { featuresOfLine, wordsIn } from './features';
import { learned } from './learned';
import { chancesIn } from './net';

/** What answers her last message, and mostly asks for nothing. */
export const reactions = new Set([
  'remark',
  'joke',
  'laugh',
  'yes',
  'no',
  'praise',
  'thanks',
  'bye',
  'wait',
  'love',
  'hello',
  'how are you',
  'doubt',
  'complaint',
  'good news',
  'bad day',
  'insecure',
  'i have',
  'circumstances',
  'this one',
]);

/** Who reacts and asks in one line wants an answer to the question: "thanks. Is perfume a bad idea?" */
const besideWishes = 0.5;
/** A single sentence counts less than the whole line. */
const ofPart = 0.7;

/** "Great, the white ones then. Can you plan it day by day?", "yes 😍 is a scarf needed" */
export const sentencesIn = (typed: string) =>
  typed
    .split(/(?<=[.!?]|\p{Extended_Pictographic}\uFE0F?) +|, (?=(?:but|and|so|can|do|what|which|how|is) )/u)
    .filter((part) => /\w/.test(part));

export interface Guess {
  act: string;
  /** From 0 to 1. */
  chance: number;
}

/** What a line may ask for, the likeliest first. `acts`: what the lines before it asked for, the last first. */
export function guessAct(typed: string, acts: readonly string[]): Guess[] {
  const chancesOf = (text: string) => chancesIn(learned.acts, featuresOfLine(wordsIn(text), acts));
  const whole = chancesOf(typed);
  const sentences = sentencesIn(typed);
  const questions = sentences.filter((said) => said.includes('?') || isQuestion(said));
  const parts = sentences.length > 1 ? (questions.length ? questions : sentences).map(chancesOf) : [whole];
  const guesses = learned.acts.names.map((act, n) => {
    const chance = whole[n] + ofPart * Math.max(...parts.map((part) => part[n]));
    return { act, chance: reactions.has(act) ? chance * besideWishes : chance };
  });
  const all = guesses.reduce((sum, { chance }) => sum + chance, 0);
  return guesses.map(({ act, chance }) => ({ act, chance: chance / all })).sort((a, b) => b.chance - a.chance);
}
