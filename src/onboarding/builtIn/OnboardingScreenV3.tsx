import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/navigation/registry';
import { basicColors } from '@/ui/colors';
import { StoriesCounterBar } from '@/ui/controls/StoriesCounterBar';
import { Loader } from '@/ui/Loader';
import { NavBar } from '@/ui/NavBar';
import { Pager } from '@/ui/Pager';
import { spacing } from '@/ui/theme';
import type { BuiltInParams } from '../screens';
import { useNoWayBack } from '../useNoWayBack';
import { BuiltInSlide } from './BuiltInSlide';
import { ProcessingSlide } from './ProcessingSlide';
import { readProgress } from './progress';
import { makeSlides, type Slide } from './questions';
import { useBuiltInRun } from './useBuiltInRun';

type Start = Awaited<ReturnType<typeof readProgress>>;

/** An onboarding whose questions are part of the app. It resumes where the user left off. */
export default function OnboardingScreenV3({ route }: ScreenProps<BuiltInParams | undefined>) {
  const [slides] = useState(makeSlides);
  const [start, setStart] = useState<Start>();
  useNoWayBack();
  useEffect(() => void readProgress(slides.length).then(setStart), [slides]);
  if (!start) return <Loader size="large" />;
  const asked = slides.findIndex(({ name }) => name === route.params?.questionName);
  return <Slides slides={slides} start={asked < 0 ? start : { ...start, page: asked }} />;
}

function Slides({ slides, start }: { slides: Slide[]; start: Start }) {
  const run = useBuiltInRun(slides, start);
  const { page, answers, isProcessing } = run;
  if (isProcessing) return <ProcessingSlide onComplete={run.goToNextSlide} />;
  return (
    <SafeAreaView style={styles.screen}>
      <NavBar title={slides[page].navBarTitle} onBackButtonPress={run.goBack} />
      <StoriesCounterBar currentSlide={page} slidesLength={slides.length} style={styles.bar} />
      <Pager
        page={page}
        keys={slides.map(({ name }) => name)}
        renderPage={(i, isInPlace) => (
          <BuiltInSlide
            slide={slides[i]}
            answers={answers}
            isCurrent={isInPlace}
            handleNextButtonPress={run.handleNextButtonPress}
          />
        )}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: basicColors.gray17 },
  bar: { marginVertical: spacing.extraSmall, paddingHorizontal: spacing.medium },
});
