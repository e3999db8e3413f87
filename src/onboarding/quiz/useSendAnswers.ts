import { useEffect, useState } from 'react';
import { thisUser } from '@/api/credentials';
import { postQuizQuestions } from '@/api/quizAPI';
import type { QuizAnswers } from '@/api/records';
import { sleep } from '@/general/retries';
import type { QuizReply } from './useQuizReply';

/**
 * Gives the operation that tells the backend all answers. Those that it hasn't got by the end of the quiz go out again:
 * nobody will ask for them a second time.
 */
export function useSendAnswers(quizName: string) {
  const [{ send, sendAgain }] = useState(() => letterbox(quizName));
  useEffect(() => () => void sendAgain(), [sendAgain]);
  return send;
}

const firstWaitMs = 5000;
const longestWaitMs = 160_000;

function letterbox(quizName: string) {
  let unsent: QuizAnswers | undefined;
  let user = thisUser();

  async function send(quizAnswers: QuizAnswers) {
    unsent = quizAnswers;
    user = thisUser();
    const reply = await postQuizQuestions<QuizReply>({ quizName, quizAnswers }, user);
    if (reply && unsent === quizAnswers) unsent = undefined; // else newer ones are on their way
    return reply;
  }

  async function sendAgain() {
    for (let wait = firstWaitMs; unsent && wait <= longestWaitMs; wait *= 2) {
      await sleep(wait);
      if (!user.isHere()) return;
      if (unsent) await send(unsent);
    }
  }
  return { send, sendAgain };
}
