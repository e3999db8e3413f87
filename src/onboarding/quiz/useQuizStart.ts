import { useEffect, useState } from 'react';
import { useLatest } from '@/api/latest';
import { awaitQuizQuestionsIsReady } from '@/api/quizAPI';
import type { QuizAnswers, QuizQuestion } from '@/api/records';
import { detectedTypes } from '@/state/detectedTypes';
import { useAppSelector } from '@/state/hooks';
import { collectAnswers } from './answers';
import { isDrawn } from './customSlides';

export type QuizStart = {
  quizName: string;
  questions: QuizQuestion[];
  answers: QuizAnswers;
  /** A selfie was analyzed before the app was closed, and its result isn't saved yet. */
  hasSelfie: boolean;
};

const firstRetryMs = 1000;
const patienceMs = 4000;

/**
 * Loads the quiz and its answers. It tries again until the quiz is there, and at once when the user gets an account or
 * a new token. `isLate` tells when to offer a `retry`, which also tries at once.
 */
export function useQuizStart(quizName: string | undefined) {
  const [start, setStart] = useState<QuizStart>();
  const [attempt, setAttempt] = useState(1);
  const [lateAttempt, setLateAttempt] = useState(0);
  const loading = useLatest();
  const isLoaded = start?.quizName === quizName;
  const token = useAppSelector(({ authInformation }) => authInformation.token);

  useEffect(() => {
    if (!quizName || isLoaded) return;
    const { isCurrent, signal } = loading.start();
    const timer = setTimeout(() => setLateAttempt(attempt), patienceMs);
    void load(quizName, signal).then((loaded) => {
      if (loaded && isCurrent()) setStart(loaded);
    });
    return () => clearTimeout(timer);
  }, [quizName, isLoaded, token, attempt, loading]);

  return {
    start: isLoaded ? start : undefined,
    isLate: lateAttempt === attempt,
    retry: () => setAttempt(attempt + 1),
  };
}

async function load(quizName: string, signal: AbortSignal): Promise<QuizStart | null> {
  const questions = await awaitQuizQuestionsIsReady(firstRetryMs, quizName, signal);
  if (!questions?.slice(1).some(isDrawn)) return null; // cancelled, or the quiz has nothing to show but the greeting
  const hasSelfie = Boolean(await detectedTypes.read());
  return { quizName, questions, answers: await collectAnswers(questions), hasSelfie };
}
