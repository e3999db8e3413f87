import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { GenderSlideContainer } from '../answers/GenderSlideContainer';
import { QuizOptionsContainer } from '../answers/QuizOptionsContainer';
import { RateSlide } from '../answers/RateSlide';
import { StyleFormulaQuizGridSlide } from '../answers/StyleFormulaQuizGridSlide';
import { TextAnswer } from '../answers/TextAnswer';
import { figureOption } from '../figureOptions';
import { HeightEntry } from '../HeightEntry';
import { QuizGridOptionsContainer } from '../QuizGridOptionsContainer';
import { drawingOf } from './customSlides';
import { SelfieSlide } from './SelfieSlide';
import { isStory } from './slides';
import { useOnboardingSlidesHandlers } from './useOnboardingSlidesHandlers';
import type { QuizRun } from './useQuizRun';

interface Props {
  slide: QuizQuestion;
  isCurrentSlide: boolean;
  quiz: QuizRun;
  answerState: QuizAnswer;
  handleOptionPress: (press: { answer: number | string }) => void;
}

/** The part of a slide below its heading, chosen by the slide's name, then by its type. */
export function SlideContent({ slide, isCurrentSlide, quiz, answerState, handleOptionPress }: Props) {
  const { finishOnboarding } = useOnboardingSlidesHandlers();
  const { name, type, options } = slide;
  const control = { slide, answerState, handleOptionPress };

  if (name === 'style_formula') return <SelfieSlide isCurrentSlide={isCurrentSlide} quiz={quiz} />;
  if (name === 'height') {
    return (
      <HeightEntry answer={String(answerState)} isFocused={isCurrentSlide} handleOptionPress={handleOptionPress} />
    );
  }
  if (name === 'body_type') {
    const shapes = options.length > 0 ? options : figureOption;
    return <QuizGridOptionsContainer options={shapes} {...{ answerState, handleOptionPress }} />;
  }
  if (isStory(slide)) return drawingOf(name)({ slide, isCurrentSlide, quiz, finishOnboarding });
  if (type === 'text') return <TextAnswer {...control} />;
  if (type === 'single_select_grid') return <StyleFormulaQuizGridSlide {...control} />;
  if (type === 'rate') return <RateSlide {...control} />;
  if (name === 'gender') {
    return (
      <GenderSlideContainer
        initialValue={String(answerState)}
        handleGenderSelect={(answer) => handleOptionPress({ answer })}
      />
    );
  }
  return <QuizOptionsContainer {...control} />;
}
