import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { QuizQuestion } from '@/api/records';
import { pageBefore } from './slides';

/**
 * Keeps which slide of the quiz shows. The first is the one named by `questionName`, or the one where the user left
 * off.
 */
export function usePages(slides: QuizQuestion[], firstPage: () => number, questionName?: string) {
  /** `isAnimated`: whether the last change of the page was animated. */
  const [{ page, isAnimated }, setPlace] = useState(() => ({
    page: questionName ? Math.max(pageOf(slides, questionName), 0) : firstPage(),
    isAnimated: false,
  }));

  function goToQuestionByName(name: string) {
    const found = pageOf(slides, name);
    if (found >= 0) setPlace({ page: found, isAnimated: false });
  }
  const [asked, setAsked] = useState(questionName);
  if (questionName !== asked) {
    setAsked(questionName);
    if (questionName) goToQuestionByName(questionName);
  }

  /** Goes on from the slide that shows now. If it is called later and the user has left that slide, nothing happens. */
  function turnPage(isAnimated = true) {
    const next = Math.min(page + 1, slides.length - 1);
    setPlace((now) => (now.page === page ? { page: next, isAnimated } : now));
  }

  function goToPrevSlide() {
    Keyboard.dismiss();
    setPlace({ page: pageBefore(slides, page), isAnimated: true });
  }

  return { currentSlide: page, isAnimated, turnPage, goToPrevSlide, goToQuestionByName };
}

const pageOf = (slides: QuizQuestion[], name: string) => slides.findLastIndex((slide) => slide.name === name);
