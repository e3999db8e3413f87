import chat from '../../../content/chat.json';
import { findAnswer } from '../reading/book';
import { wordsIn } from '../reading/features';
import { learned } from '../reading/learned';
import { sentencesIn } from '../reading/likelihood';
import type { Line } from '../script';
import type { Reply } from '../turn';
import type { Wish } from '../wish/wish';

/** Answers particular questions as they were answered before: "will leather boots survive mud?" */

/** "Good idea. And how do I wash them?" */
const questionIn = (typed: string) => {
  const parts = sentencesIn(typed);
  const last = parts.findLast((part) => part.includes('?')) ?? '';
  return parts.length > 1 && last.split(' ').length > 3 ? last : '';
};

/** So much has a question in the book to be like the line, and so much if there's no other good answer. */
export const [alike, somewhatAlike] = [0.62, 0.5];

interface Said {
  typed: string;
  kept?: Wish;
}

/** `least`: so much has a question in the book to be like the line, from 0 to 1. */
export function answerFromBook({ typed, kept }: Said, least: number): Reply | undefined {
  const found = [typed, questionIn(typed)]
    .map((text) => findAnswer(learned.book, wordsIn(text)))
    .find(({ likeness }) => likeness >= least);
  return found && { lines: [{ text: [found.answer] }], wish: kept };
}

const { heard, heard_first } = chat.wishes;
const isHeard = ({ text }: Line) => text === heard[0].text || text === heard_first[0].text;
/** What is only told needs to be much like it. */
const told = 0.7;

/** "I have wide feet": what is known of that helps more than "good to know". */
export const withKnown = (reply: Reply, typed: string): Reply =>
  (reply.lines.some(isHeard) && answerFromBook({ typed, kept: reply.wish }, told)) || reply;
