import { useEffect, useState } from 'react';
import { useLatest } from '@/api/latest';
import { answersOfServer } from '@/api/quizAPI';
import type { Look, QuizQuestion } from '@/api/records';
import { useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { readable, withOption } from './answers';
import { findOutfits } from './findOutfits';

export type QuizRun = ReturnType<typeof useQuizRun>;

/** One visit to the quiz: the page that shows, the answers, and what the quiz finds out on its way. */
export function useQuizRun(questions: QuizQuestion[]) {
  const { goBack: leave } = useTypedNavigation();
  const [page, setPage] = useState(0);
  const [answers, setAnswers] = useState(() => answersOfServer(questions));
  const [detectedArchetypeId, setDetectedArchetypeId] = useState<number>();
  const [looks, setLooks] = useState<Look[]>([]);
  const searches = useLatest();
  const question = questions[page];
  const loader = questions.findIndex(({ name }) => name === 'loader');

  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.quiz_screen_view, { screen: question.name }), [question]);

  function goOn(pages = 1) {
    const answer = readable(question, answers[question.quiz_question_id]);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.quiz_screen_done, { screen: question.title, answer });
    if (page + pages < questions.length) setPage(page + pages);
    else leave();
  }

  /** Once the answers are in, there is no way back to them. */
  function goBack() {
    if (page === 0 || (loader >= 0 && page > loader)) leave();
    else setPage(page - 1);
  }

  /** The user judges some outfits, if there are any. */
  async function showOutfits() {
    const turn = searches.start();
    const found = await findOutfits();
    if (!turn.isCurrent()) return;
    setLooks(found);
    goOn(found.length || questions[page + 1]?.name !== 'like_outfits' ? 1 : 2);
  }

  return {
    page,
    question,
    answers,
    detectedArchetypeId,
    looks,
    choose(asked: QuizQuestion, option: number) {
      const { quiz_question_id: id } = asked;
      setAnswers((given) => ({ ...given, [id]: withOption(asked, given[id], option) }));
    },
    /** The style type that the answers point to is set beside the user's own. */
    compare(archetypeId: number) {
      setDetectedArchetypeId(archetypeId);
      goOn();
    },
    showOutfits,
    goOn: () => goOn(),
    goBack,
  };
}
