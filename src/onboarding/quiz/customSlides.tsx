import { type ReactNode, useEffect, useEffectEvent } from 'react';
import type { QuizQuestion } from '@/api/records';
import { strings } from '@/i18n/strings';
import { WelcomeSlide } from '@/styleformula/WelcomeSlide';
import { LargeButton } from '@/ui/LargeButton';
import { Loader } from '@/ui/Loader';
import { latePart } from '@/ui/latePart';
import { CurateYourStyle } from '../colors/CurateYourStyle';
import { UploadPhoto } from '../item/UploadPhoto';
import { HowStyleFormulaWorks } from '../parts/HowStyleFormulaWorks';
import { PromptPushPermission } from '../push/PromptPushPermission';
import { AnalyzingBrands } from '../shops/AnalyzingBrands';
import { BrandsAnalyzingSlide } from '../shops/BrandsAnalyzingSlide';
import { FavoriteShopsSlide } from '../shops/FavoriteShopsSlide';
import { AnalyzingSlide } from '../slides/AnalyzingSlide';
import { AskToRateSlide } from '../slides/AskToRateSlide';
import { ColorMatchingHelpSlide } from '../slides/ColorMatchingHelpSlide';
import { CurateStyleGuideSlide } from '../slides/CurateStyleGuideSlide';
import { OutfitsGenCountSlide } from '../slides/OutfitsGenCountSlide';
import { OutfitsSuggestion } from '../slides/OutfitsSuggestion';
import { PreferencesNotedSlide } from '../slides/PreferencesNotedSlide';
import { SlideWrap } from '../slides/SlideWrap';
import { StepSlides } from '../slides/StepSlides';
import { StorySlide } from '../slides/StorySlide';
import { StyleEnhanceSlide } from '../slides/StyleEnhanceSlide';
import { type StepCard, Steps, stepIcons } from '../slides/steps';
import { AnalyzingAnswersSlide, SettingUpProfile } from '../slides/waiting';
import { isStory } from './slides';
import type { QuizRun } from './useQuizRun';

/** These slides come late in a quiz, or not at all, so their code is loaded separately. */
const ColorWithFaceSlide = latePart(
  async () => (await import('../colors/ColorWithFaceSlide')).ColorWithFaceSlide,
  Loader,
);
const ColorWithPaletteSlide = latePart(
  async () => (await import('../colors/ColorWithPaletteSlide')).ColorWithPaletteSlide,
  Loader,
);
const ClothingProcessingResult = latePart(
  async () => (await import('../item/ClothingProcessingResult')).ClothingProcessingResult,
  Loader,
);
const EnhanceYourBeautyAnimation = latePart(
  async () => (await import('../loader/EnhanceYourBeautyAnimation')).EnhanceYourBeautyAnimation,
  Loader,
);

type SlideContext = {
  slide: QuizQuestion;
  isCurrentSlide: boolean;
  quiz: QuizRun;
  finishOnboarding: () => void;
};

/** The slides that the app draws itself, by the question's name. */
const customSlides: Partial<Record<string, (context: SlideContext) => ReactNode>> = {
  ask_to_rate: ({ quiz }) => <AskToRateSlide goToNextSlide={quiz.goToNextSlide} />,
  analyzing_answers: ({ isCurrentSlide, quiz }) => (
    <AnalyzingAnswersSlide isCurrentSlide={isCurrentSlide} goToNextSlide={quiz.goToNextSlide} />
  ),
  setting_up_profile: ({ isCurrentSlide, quiz }) => (
    <SettingUpProfile isCurrentSlide={isCurrentSlide} goToNextSlide={quiz.goToNextSlide} />
  ),
  favorite_stores: ({ quiz }) => (
    <FavoriteShopsSlide selectedShops={quiz.selectedShops} setSelectedShops={quiz.setSelectedShops} />
  ),
  analyzing_brands: ({ isCurrentSlide, quiz }) => (
    <AnalyzingBrands
      selectedShops={quiz.selectedShops}
      isCurrentSlide={isCurrentSlide}
      onGoToNextSlide={quiz.goToNextSlide}
    />
  ),
  analyzing_custom: ({ isCurrentSlide, quiz }) => (
    <SlideWrap>
      <BrandsAnalyzingSlide answers={quiz.answers} start={isCurrentSlide} onFinish={quiz.goToNextSlide} />
    </SlideWrap>
  ),
  match_intro: () => <StorySlide scene={require('../../../assets/images/onboarding/match.jpg')} />,
  look_set: () => <StorySlide scene={require('../../../assets/images/onboarding/style.jpg')} />,
  outfit_suggestion: ({ slide }) => <OutfitsSuggestion slide={slide} />,
  shopping_habits: () => (
    <StorySlide
      scene={require('../../../assets/images/onboarding/shopping.jpg')}
      title={strings.onboarding_shoppingHabits_title}
      text={strings.onboarding_shoppingHabits_subTitle}
    />
  ),
  style_formula_ready: () => (
    <StorySlide
      picture={require('../../../assets/images/onboarding/formulaReady.png')}
      title={strings.onboarding_styleFormulaReady_title}
      text={strings.onboarding_styleFormulaReady_subTitle}
    />
  ),
  decoded_kiv: ({ quiz }) => (
    <WelcomeSlide
      title={strings.decodedStyleSlide_title}
      texts={[strings.decodedStyleSlide_text1, strings.decodedStyleSlide_text2]}
    >
      <LargeButton text={strings.letsDoIt} withArrow onPress={quiz.goToNextSlide} />
    </WelcomeSlide>
  ),
  color_formula: () => (
    <SlideWrap>
      <HowStyleFormulaWorks />
    </SlideWrap>
  ),
  color_matching_help: () => <ColorMatchingHelpSlide />,
  curate_style_guide: () => <CurateStyleGuideSlide />,
  curate_your_style: ({ quiz }) => <CurateYourStyle onContinue={quiz.goToNextSlide} />,
  color_with_face: ({ quiz }) => (
    <SlideWrap>
      <ColorWithFaceSlide
        onContinue={quiz.goToNextSlide}
        onRetakeSelfie={() => quiz.goToQuestionByName('style_formula')}
      />
    </SlideWrap>
  ),
  color_with_palette: ({ quiz, finishOnboarding }) => (
    <SlideWrap>
      <ColorWithPaletteSlide onContinue={finishOnboarding} onRedo={() => quiz.goToQuestionByName('style_formula')} />
    </SlideWrap>
  ),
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
  prompt_push_permission: ({ isCurrentSlide, quiz }) => (
    <PromptPushPermission
      isCurrentSlide={isCurrentSlide}
      pressDisabled={quiz.isSendingAnswer}
      onContinue={() => void quiz.handleNextButtonPress('')}
    />
  ),
  preferences_noted: ({ quiz }) => <PreferencesNotedSlide answer={quiz.answers.occasions} />,
  outfits_gen_count: ({ quiz }) => <OutfitsGenCountSlide answer={quiz.answers.items_count} />,
  style_enhance: () => <StyleEnhanceSlide />,
  loader: ({ slide, isCurrentSlide, quiz }) => (
    <EnhanceYourBeautyAnimation
      isCurrentSlide={isCurrentSlide}
      // without a button on the page, the end of the film is the only way on
      onContinue={slide.hide_button ? quiz.goToNextSlide : undefined}
    />
  ),
  upload_photo: ({ isCurrentSlide, quiz, finishOnboarding }) => (
    <UploadPhoto
      onUploadPress={quiz.onUploadPress}
      onChatPress={quiz.onChatPress}
      onSkipPress={finishOnboarding}
      clearProcessingData={quiz.clearData}
      isCurrent={isCurrentSlide}
    />
  ),
  clothing_processing_result: ({ isCurrentSlide, quiz: { garment }, finishOnboarding }) =>
    garment ? (
      <ClothingProcessingResult key={garment.image_id} garment={garment} onFinish={finishOnboarding} />
    ) : (
      isCurrentSlide && <NothingToTell onFinish={finishOnboarding} />
    ),
  analyzing: ({ isCurrentSlide, finishOnboarding }) => (
    <AnalyzingSlide start={isCurrentSlide} onReady={finishOnboarding} style={{ marginBottom: '20%' }} />
  ),
};

/** Ends the onboarding if the user has chosen no garment: there is nothing to show then. */
function NothingToTell({ onFinish }: { onFinish: () => void }) {
  const finish = useEffectEvent(onFinish);
  useEffect(() => finish(), []);
  return null;
}

/**
 * Returns the function that draws a slide that asks nothing. Slides missing from the table get a general picture below
 * their heading.
 */
export const drawingOf = (name: string) => (Object.hasOwn(customSlides, name) && customSlides[name]) || anyStory;

const anyStory = () => <StorySlide picture={require('../../../assets/images/onboarding/dailyOutfits.png')} />;

/** One step of the onboarding, without animation. */
function Step({ step, ...card }: { step: Steps } & Omit<StepCard, 'key' | 'icon'>) {
  return (
    <SlideWrap>
      <StepSlides step={step} slides={[{ key: step, icon: stepIcons[step], ...card }]} animated={false} />
    </SlideWrap>
  );
}

/** These questions have controls of their own, whatever their options. */
const ownAnswers = ['height', 'body_type', 'gender', 'style_formula'];
const typed: QuizQuestion['type'][] = ['rate', 'text'];

/** Whether the app can show the slide, and the user can get past it. */
export function isDrawn(slide: QuizQuestion): boolean {
  const { name, type, options, title, body, hide_button } = slide;
  if (ownAnswers.includes(name)) return true;
  if (!isStory(slide)) return typed.includes(type) || options.length > 0;
  return Object.hasOwn(customSlides, name) || (!hide_button && Boolean(title || body?.sub_title));
}
