import type { ReactNode } from 'react';
import type { QuizQuestion } from '@/api/records';
import { strings } from '@/i18n/strings';
import { AnalyzingSlide } from '../slides/AnalyzingSlide';
import { ColorMatchingHelpSlide } from '../slides/ColorMatchingHelpSlide';
import { CurateStyleGuideSlide } from '../slides/CurateStyleGuideSlide';
import { OutfitsGenCountSlide } from '../slides/OutfitsGenCountSlide';
import { PreferencesNotedSlide } from '../slides/PreferencesNotedSlide';
import { SlideWrap } from '../slides/SlideWrap';
import { StepSlides } from '../slides/StepSlides';
import { StyleEnhanceSlide } from '../slides/StyleEnhanceSlide';
import { type StepCard, stepIcons, Steps } from '../slides/steps';
import type { QuizRun } from './useQuizRun';

type SlideContext = {
  isCurrentSlide: boolean;
  answers: QuizRun['answers'];
  finishOnboarding: () => void;
};

/**
 * The slides that the app draws by themselves, by the question's name. A custom slide that isn't here is passed over: to
 * add one, add its row.
 */
export const customSlides: Partial<Record<string, (context: SlideContext) => ReactNode>> = {
  color_matching_help: () => <ColorMatchingHelpSlide />,
  curate_style_guide: () => <CurateStyleGuideSlide />,
  setup_style_formula: () => (
    <Step
      step={Steps.styleProfile}
      titleSmall={strings.slidesStrings_s1}
      titleBig={strings.slidesStrings_sp}
      footerText={strings.slidesStrings_desc1}
    />
  ),
  shopping: () => (
    <Step
      step={Steps.shopping}
      titleSmall={strings.slidesStrings_s2}
      titleBig={strings.shopping}
      footerText={strings.slidesStrings_desc2}
    />
  ),
  wardrobe: () => (
    <Step
      step={Steps.wardrobe}
      titleSmall={strings.slidesStrings_s3}
      titleBig={strings.slidesStrings_wb}
      footerText={strings.slidesStrings_desc3}
      footerSmallText={strings.slidesStrings_wardrobeDesc}
    />
  ),
  preferences_noted: ({ answers }) => (
    <SlideWrap>
      <PreferencesNotedSlide answer={answers.occasions} />
    </SlideWrap>
  ),
  outfits_gen_count: ({ answers }) => (
    <SlideWrap>
      <OutfitsGenCountSlide answer={answers.items_count} />
    </SlideWrap>
  ),
  style_enhance: () => (
    <SlideWrap>
      <StyleEnhanceSlide />
    </SlideWrap>
  ),
  analyzing: ({ isCurrentSlide, finishOnboarding }) => (
    <AnalyzingSlide start={isCurrentSlide} onReady={finishOnboarding} style={{ marginBottom: '20%' }} />
  ),
};

/** One of the steps of the onboarding, at rest. */
function Step({ step, ...card }: { step: Steps } & Omit<StepCard, 'key' | 'icon'>) {
  return (
    <SlideWrap>
      <StepSlides step={step} slides={[{ key: step, icon: stepIcons[step], ...card }]} animated={false} />
    </SlideWrap>
  );
}

/** These are answered in a way of their own, whatever their options. */
const ownAnswers = ['height', 'body_type', 'gender'];
const choices: QuizQuestion['type'][] = ['single_select', 'multi_select', 'single_select_grid'];

/** Whether the app has the slide, and the user a way to answer it. */
export function isDrawn({ type, name, options }: QuizQuestion): boolean {
  if (type === 'custom') return name === 'style_formula' || Object.hasOwn(customSlides, name);
  return ownAnswers.includes(name) || type === 'rate' || (choices.includes(type) && options.length > 0);
}
