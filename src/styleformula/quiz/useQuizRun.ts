import { useEffect, useState } from 'react';
import { useLatest } from '@/api/latest';
import { answersOfServer } from '@/api/quizAPI';
import type { Look, QuizQuestion } from '@/api/records';
import { useIndividualPalette } from '@/colortype/palettes';
import { useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { readable, withOption } from './answers';
import { findOutfits } from './findOutfits';

export type QuizRun = ReturnType<typeof useQuizRun>;

/** The state of one visit to the quiz: the current page, the answers, the style type found and the outfits to rate. */
export function useQuizRun(questions: QuizQuestion[]) {
  const { goBack: leave } = useTypedNavigation();
  const [page, setPage] = useState(0);
  const [answers, setAnswers] = useState(() => answersOfServer(questions));
  const [detectedArchetypeId, setDetectedArchetypeId] = useState<number>();
  const [looks, setLooks] = useState<Look[]>([]);
  const searches = useLatest();
  const hasColors = useIndividualPalette().length > 0;
  const question = questions[page];
  const loader = questions.findIndex(({ name }) => name === 'loader');

  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.quiz_screen_view, { screen: question.name }), [question]);

  /** Opens the next page that has something to show, forwards or backwards. */
  function turn(by: 1 | -1, outfits = looks) {
    const empty = [!hasColors && 'colors_to_exclude', !outfits.length && 'like_outfits'];
    let next = page + by;
    while (empty.includes(questions[next]?.name)) next += by;
    if (questions[next]) setPage(next);
    else leave();
  }

  function goOn(outfits = looks) {
    const answer = readable(question, answers[question.quiz_question_id]);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.quiz_screen_done, { screen: question.title, answer });
    turn(1, outfits);
  }

  /** Once the answers have been sent, the user can't go back to them: the quiz closes. */
  function goBack() {
    if (loader >= 0 && page > loader) leave();
    else turn(-1);
  }

  /** Loads outfits for the user to rate, then goes on. Without any, that page is skipped. */
  async function showOutfits() {
    const search = searches.start();
    const found = await findOutfits();
    if (!search.isCurrent()) return;
    setLooks(found);
    goOn(found);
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
    /** Opens the comparison of the style type found with the user's own. */
    compare(archetypeId: number) {
      setDetectedArchetypeId(archetypeId);
      goOn();
    },
    showOutfits,
    goOn: () => goOn(),
    goBack,
  };
}
