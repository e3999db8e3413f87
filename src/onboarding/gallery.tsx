import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { StagedExperiments } from '@/state/experiments';
import { press, shown } from '@/ui/gallery/shown';
import { GenderSelect } from './answers/GenderSelect';
import { GenderSlideContainer } from './answers/GenderSlideContainer';
import { QuizOptionsContainer } from './answers/QuizOptionsContainer';
import { RateSlide } from './answers/RateSlide';
import { StyleFormulaQuizGridSlide } from './answers/StyleFormulaQuizGridSlide';
import { figureOption } from './figureOptions';
import { QuizGridOptionsContainer } from './QuizGridOptionsContainer';
import { QuizTextEnterContainer } from '@/ui/inputs/QuizTextEnterContainer';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';
import { Select, SelectType } from '@/ui/controls/Select';
import { AnalyzingSlide } from './slides/AnalyzingSlide';
import { ColorMatchingHelpSlide } from './slides/ColorMatchingHelpSlide';
import { CurateStyleGuideSlide } from './slides/CurateStyleGuideSlide';
import { OutfitsGenCountSlide } from './slides/OutfitsGenCountSlide';
import { PreferencesNotedSlide } from './slides/PreferencesNotedSlide';
import { SlideWrap } from './slides/SlideWrap';
import { StepSlides } from './slides/StepSlides';
import { builtInSteps } from './slides/steps';
import { StyleEnhanceSlide } from './slides/StyleEnhanceSlide';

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

/** The answer controls of quizzes and the slides between questions. */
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
  shown('StepSlides', {
    'moves to the second step': (
      <Slide>{(start) => <StepSlides step="shopping" checked={['styleProfile']} start={start} />}</Slide>
    ),
    'one step, at rest': (
      <Slide>
        {() => (
          <SlideWrap>
            <StepSlides step="shopping" slides={builtInSteps().slice(1, 2)} animated={false} />
          </SlideWrap>
        )}
      </Slide>
    ),
  }),
  shown('AnalyzingSlide', {
    plain: <Slide>{(start) => <AnalyzingSlide start={start} onReady={press} />}</Slide>,
    'makes the style formula': (
      <Slide>
        {(start) => (
          <WithFormula>
            <AnalyzingSlide start={start} onReady={press} />
          </WithFormula>
        )}
      </Slide>
    ),
  }),
  shown('ColorMatchingHelpSlide', { plain: <Slide>{() => <ColorMatchingHelpSlide />}</Slide> }),
  shown('CurateStyleGuideSlide', { plain: <Slide>{() => <CurateStyleGuideSlide />}</Slide> }),
  shown('PreferencesNotedSlide', { party: <PreferencesNotedSlide answer={3} /> }),
  shown('OutfitsGenCountSlide', { 'largest closet': <OutfitsGenCountSlide answer={4} /> }),
  shown('StyleEnhanceSlide', { plain: <StyleEnhanceSlide /> }),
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

function Slide({ children }: { children: (start: boolean) => ReactNode }) {
  return <View style={{ height: 480 }}>{children(true)}</View>;
}

function WithFormula({ children }: { children: ReactNode }) {
  const generatingFormulaLoader = { value: true, isFetched: true };
  return <StagedExperiments value={{ generatingFormulaLoader }}>{children}</StagedExperiments>;
}
