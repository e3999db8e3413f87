import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { QuizOptionsContainer } from './answers/QuizOptionsContainer';
import { StyleFormulaQuizGridSlide } from './answers/StyleFormulaQuizGridSlide';
import { QuizGridOptionsContainer } from './QuizGridOptionsContainer';

interface Props {
  slide: QuizQuestion;
  /** The number of the chosen option, or a list of numbers where several can be chosen. */
  answerState: QuizAnswer;
  handleOptionPress: (press: { answer: number }) => void;
}

/** The options of a question: as body shapes, as pictures or as rows. */
export function QuestionAnswers({ slide, ...control }: Props) {
  if (slide.name === 'body_type') return <QuizGridOptionsContainer options={slide.options} {...control} />;
  if (slide.type === 'single_select_grid') return <StyleFormulaQuizGridSlide slide={slide} {...control} />;
  return <QuizOptionsContainer slide={slide} {...control} />;
}
