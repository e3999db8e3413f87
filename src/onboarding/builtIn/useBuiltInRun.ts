import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useGoToMagic } from '@/analysis/useGoToMagic';
import { useAccountContext } from '@/api/AccountProvider';
import { navigateByName, rememberWayBack, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { storeData } from '@/state/keyValue';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { setAddItemHandler } from '@/wardrobe/addItemFlow';
import { homeAlone } from '../parts/homeAlone';
import { useRest } from '../parts/useRest';
import { type Answers, keepAnswers, keepPage } from './progress';
import { type Answer, isAsking, type Slide } from './questions';
import { useSaveAnswer } from './useSaveAnswer';

const fromScreen = 'onboarding';

/** The state of one visit to the built-in onboarding: the page, the answers, and the screens that slides open. */
export function useBuiltInRun(slides: Slide[], start: { page: number; answers: Answers }) {
  const [page, setPage] = useState(start.page);
  const [answers, setAnswers] = useState(start.answers);
  /** While true, the analysis of the answers shows in place of the slide. */
  const [isProcessing, setIsProcessing] = useState(false);
  const { dispatch, replace } = useTypedNavigation();
  const { figure_type_id, height } = useAccountContext();
  const isTooSoon = useRest();
  const saveAnswer = useSaveAnswer();

  function turnTo(next: number) {
    Keyboard.dismiss();
    keepPage(next);
    setPage(next);
  }

  function goToNextSlide() {
    setIsProcessing(false);
    turnTo(Math.min(page + 1, slides.length - 1));
  }

  /** Returns a function that closes the screens opened by a slide and goes on to the next slide. */
  function makeWayBack() {
    const closeAll = rememberWayBack();
    return () => {
      closeAll();
      setAddItemHandler(null);
      goToNextSlide();
    };
  }
  const goToMagic = useGoToMagic({
    onContinue() {
      navigateByName(ScreenNames.onboardingTest3);
      goToNextSlide();
    },
  });

  function goBack() {
    if (page === 0) replace(ScreenNames.intro);
    else turnTo(page - 1);
  }

  function takeSelfie() {
    if (figure_type_id && height) return goToMagic();
    setPage(slides.findIndex(({ name }) => name === 'body_type')); // the analysis needs figure type and height
  }

  function showOutfits() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.OBOutfitsView);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitsView, { fromScreen });
    navigateByName(ScreenNames.onboardingLooks, { looksFilter: LooksFilters.ALL, fromScreen, onPress: makeWayBack() });
  }

  function fillCloset() {
    const comeBack = makeWayBack();
    setAddItemHandler(comeBack);
    navigateByName(ScreenNames.wardrobeAddItemV2, {
      ...{ sourcePath: fromScreen, showOutfits: true },
      ...{ onSkip: comeBack, onItemAdded: comeBack },
    });
  }

  function finish() {
    void storeData('onboardingV3Passed', 'true');
    dispatch(homeAlone());
  }

  function personalize() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.OBPersonalizationView);
    setIsProcessing(true);
  }

  /** What a slide's button does, where it doesn't just show the next slide. */
  const ways: Partial<Record<string, () => void>> = {
    photo_instructions: takeSelfie,
    plus_size: personalize,
    outfits_suggestion: showOutfits,
    setup_wardrobe: fillCloset,
    setup_wardrobe_done: finish,
  };

  function handleNextButtonPress(answer?: Answer) {
    if (isTooSoon()) return;
    const slide = slides[page];
    if (isAsking(slide) && answer !== undefined) {
      if (slide.kind === 'genders' && answer === 2) return navigateByName(ScreenNames.maleStayTuned);
      const all = { ...answers, [slide.id]: answer };
      setAnswers(all);
      keepAnswers(all);
      saveAnswer(slide, answer);
    }
    (ways[slide.name] ?? goToNextSlide)();
  }

  return { page, answers, isProcessing, goToNextSlide, goBack, handleNextButtonPress };
}
