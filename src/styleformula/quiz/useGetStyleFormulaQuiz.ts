import { useMemo } from 'react';
import { readQuestions, styleFormulaQuizPath } from '@/api/quizAPI';
import type { QuizQuestion } from '@/api/records';
import { useGetQuery } from '@/api/useGetQuery';
import { shuffle } from '@/general/lists';
import { useExperiments } from '@/state/experiments';

/** The questions of the quiz. `skipWelcome`: leaves out the welcome page, because the user comes from an invitation. */
export function useGetStyleFormulaQuiz(skipWelcome: boolean) {
  const { quizModal } = useExperiments();
  const { data, isFetching, refresh } = useGetQuery(styleFormulaQuizPath, { read });
  const questions = useMemo(() => (data ?? []).map(inItsOrder), [data]);
  return {
    questions: quizModal.value && skipWelcome ? questions.slice(1) : questions,
    isLoading: isFetching,
    refresh,
  };
}

const read = (body: unknown) => readQuestions(Object(body).answers);

/** Some questions have their options shuffled, so that the first one has no advantage. */
const inItsOrder = (question: QuizQuestion): QuizQuestion =>
  question.meta_data?.randomize_options ? { ...question, options: shuffle(question.options) } : question;
