import { type ReactNode, useState } from 'react';
import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';
import { Select, SelectType } from '@/ui/controls/Select';
import { press, shown } from '@/ui/gallery/shown';
import { QuizTextEnterContainer } from '@/ui/inputs/QuizTextEnterContainer';
import { GenderSelect } from './answers/GenderSelect';
import { GenderSlideContainer } from './answers/GenderSlideContainer';
import { QuizOptionsContainer } from './answers/QuizOptionsContainer';
import { RateSlide } from './answers/RateSlide';
import { StyleFormulaQuizGridSlide } from './answers/StyleFormulaQuizGridSlide';
import { figureOption } from './figureOptions';
import { QuizGridOptionsContainer } from './QuizGridOptionsContainer';

const question = (type: QuizQuestion['type'], ...titles: string[]): QuizQuestion => ({
  quiz_question_id: 1,
  name: 'brand_preference',
  type,
  title: 'I know which colors and cuts suit me.',
  resource_name: 'brand_preference',
  question_number: 1,
  options: titles.map((title, option_number) => ({ option_number, option_name: title, title })),
  client_answer: null,
  hide_button: false,
  disable_button: false,
  hide_progress_bar: false,
});
const ranges = ['Fast fashion', 'Premium brands', 'Luxury labels', 'Fast fashion and designer brands'];

/** The answer controls of quizzes. */
export const answers = [
  shown('RoundSquareCheckbox', {
    round: <RoundSquareCheckbox value />,
    'round-checkmark': <RoundSquareCheckbox type="round-checkmark" value />,
    square: <RoundSquareCheckbox type="square" value />,
    empty: <RoundSquareCheckbox />,
  }),
  shown('Select', {
    radio: <Select text="Dress for success" isActive onSelect={press} />,
    'check box, rounded': <Select text="Everyday" type={SelectType.select} rounded onSelect={press} />,
  }),
  shown('QuizOptionsContainer', {
    'one of several': (
      <Answered>{(slide) => <QuizOptionsContainer slide={question('single_select', ...ranges)} {...slide} />}</Answered>
    ),
  }),
  shown('QuizGridOptionsContainer', {
    plain: <Answered>{(slide) => <QuizGridOptionsContainer options={figureOption} {...slide} />}</Answered>,
  }),
  shown('QuizTextEnterContainer', {
    'of the onboarding': <Height newStyles />,
    plain: <Height />,
  }),
  shown('GenderSlideContainer', { plain: <GenderSlideContainer handleGenderSelect={press} /> }),
  shown('GenderSelect', { chosen: <GenderSelect text="Female" isActive onSelect={press} size={164} /> }),
  shown('RateSlide', { plain: <Answered>{(slide) => <RateSlide slide={question('rate')} {...slide} />}</Answered> }),
  shown('StyleFormulaQuizGridSlide', {
    plain: (
      <Answered>
        {(slide) => <StyleFormulaQuizGridSlide slide={question('single_select_grid', ...ranges)} {...slide} />}
      </Answered>
    ),
  }),
];

type Answering = { answerState: QuizAnswer; handleOptionPress: (press: { answer: number }) => void };

function Answered({ children }: { children: (slide: Answering) => ReactNode }) {
  const [answerState, setAnswer] = useState<QuizAnswer>('');
  return children({ answerState, handleOptionPress: ({ answer }) => setAnswer(answer) });
}

function Height({ newStyles }: { newStyles?: boolean }) {
  const [isCM, setIsCM] = useState(false);
  return (
    <QuizTextEnterContainer
      initialValue="170"
      handleOptionPress={press}
      switcherState={isCM}
      setSwitcherState={setIsCM}
      showSwitcher
      newStyles={newStyles}
    />
  );
}
