import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StagedExperiments } from '@/state/experiments';
import { press, shown } from '@/ui/gallery/shown';
import { CurateYourStyle } from './colors/CurateYourStyle';
import { UploadPhoto } from './item/UploadPhoto';
import { EnhanceYourBeautyAnimation } from './loader/EnhanceYourBeautyAnimation';
import type { Shop } from './mixWidgetStoresAndPartners';
import { HowStyleFormulaWorks } from './parts/HowStyleFormulaWorks';
import { PromptPushPermission } from './push/PromptPushPermission';
import { AnalyzingBrands } from './shops/AnalyzingBrands';
import { BrandsAnalyzingSlide } from './shops/BrandsAnalyzingSlide';
import { StoreItem } from './shops/StoreItem';
import { AnalyzingSlide } from './slides/AnalyzingSlide';
import { AskToRateSlide } from './slides/AskToRateSlide';
import { ColorMatchingHelpSlide } from './slides/ColorMatchingHelpSlide';
import { CurateStyleGuideSlide } from './slides/CurateStyleGuideSlide';
import { OutfitsGenCountSlide } from './slides/OutfitsGenCountSlide';
import { PreferencesNotedSlide } from './slides/PreferencesNotedSlide';
import { SlideWrap } from './slides/SlideWrap';
import { StepSlides } from './slides/StepSlides';
import { StyleEnhanceSlide } from './slides/StyleEnhanceSlide';
import { builtInSteps } from './slides/steps';
import { AnalyzingAnswersSlide, SettingUpProfile } from './slides/waiting';

const shop = (id: number): Shop => ({ id, type: 'partner', title: `Shop ${id}`, display_title: '', icon_url: '' });
const ways = { onUploadPress: press, onChatPress: press, onSkipPress: press, clearProcessingData: press };

/** The onboarding's slides that ask nothing. */
export const slides = [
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
  shown('PreferencesNotedSlide', { party: <Slide>{() => <PreferencesNotedSlide answer={3} />}</Slide> }),
  shown('OutfitsGenCountSlide', { 'largest closet': <Slide>{() => <OutfitsGenCountSlide answer={4} />}</Slide> }),
  shown('StyleEnhanceSlide', { plain: <Slide>{() => <StyleEnhanceSlide />}</Slide> }),
  shown('AskToRateSlide', { plain: <Slide>{() => <AskToRateSlide goToNextSlide={press} />}</Slide> }),
  shown('Waits', {
    'for the answers': (
      <Slide>{(start) => <AnalyzingAnswersSlide isCurrentSlide={start} goToNextSlide={press} />}</Slide>
    ),
    'for the profile': <Slide>{(start) => <SettingUpProfile isCurrentSlide={start} goToNextSlide={press} />}</Slide>,
  }),
  shown('StoreItem', { plain: <StoreItem item={shop(1)} />, chosen: <StoreItem item={shop(2)} withBorder /> }),
  shown('AnalyzingBrands', {
    'five shops': (
      <Slide>
        {(isCurrentSlide) => (
          <AnalyzingBrands selectedShops={[1, 2, 3, 4, 5].map(shop)} onGoToNextSlide={press} {...{ isCurrentSlide }} />
        )}
      </Slide>
    ),
  }),
  shown('BrandsAnalyzingSlide', {
    plain: <Slide>{(start) => <BrandsAnalyzingSlide answers={{}} start={start} onFinish={press} />}</Slide>,
  }),
  shown('HowStyleFormulaWorks', { plain: <Slide>{() => <HowStyleFormulaWorks />}</Slide> }),
  shown('CurateYourStyle', { plain: <Slide>{() => <CurateYourStyle onContinue={press} />}</Slide> }),
  shown('PromptPushPermission', {
    plain: <Slide>{() => <PromptPushPermission isCurrentSlide={false} onContinue={press} pressDisabled />}</Slide>,
  }),
  shown('UploadPhoto', { plain: <Slide>{() => <UploadPhoto {...ways} isCurrent />}</Slide> }),
  shown('EnhanceYourBeautyAnimation', {
    plain: <Slide>{(start) => <EnhanceYourBeautyAnimation isCurrentSlide={start} />}</Slide>,
  }),
];

function Slide({ children }: { children: (start: boolean) => ReactNode }) {
  return <View style={{ height: 620 }}>{children(true)}</View>;
}

function WithFormula({ children }: { children: ReactNode }) {
  const generatingFormulaLoader = { value: true, isFetched: true };
  return <StagedExperiments value={{ generatingFormulaLoader }}>{children}</StagedExperiments>;
}
