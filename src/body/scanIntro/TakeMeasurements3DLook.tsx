import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { poundsKgConvert } from '@/general/units';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { WeightMeasurementSystem } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { StoriesCounterBar } from '@/ui/controls/StoriesCounterBar';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Pager } from '@/ui/Pager';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import type { BodyParams } from '../screens';
import { ChooseYourMode } from './ChooseYourMode';
import { EnterYourWeight, type Weight } from './EnterYourWeight';
import { ImageTextSlide } from './ImageTextSlide';
import { instructions } from './instructions';

/** Asks for what the body scan needs to know, explains how to take the photos, and opens the camera. */
export default function TakeMeasurements3DLook({ route }: ScreenProps<BodyParams['takeMeasurements3DLook']>) {
  const knownWeight = route.params?.weight;
  const { replace } = useTypedNavigation();
  const { colors } = useTheme();
  const styles = useStyles(pageStyles);
  const [weight, setWeight] = useState<Weight>({ text: '', unit: WeightMeasurementSystem.lb });
  const [isByMyself, setIsByMyself] = useState(true);
  const [page, setPage] = useState(0);
  const kilograms = knownWeight ?? inKilograms(weight);
  const slides = [...(knownWeight ? [] : ['weight']), 'mode', ...instructions(isByMyself)];
  const isKnown = Number(kilograms) > 30 && Number(kilograms) < 200;

  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.body_scan_start), []);

  function next() {
    if (page === 0) KivAnalytics.sendEvent(AnalyticsEventsEnum.body_scan_weight_done, { value: kilograms });
    KivAnalytics.sendEvent(`${AnalyticsEventsEnum.body_scan_onboarding}_${page + 1}_done`);
    if (page < slides.length - 1) setPage(page + 1);
    else replace('bodyCamera', { weight: kilograms, isSelfie: isByMyself });
  }

  return (
    <SafeAreaView style={styles.page}>
      <NavBar />
      <AboveKeyboard>
        <StoriesCounterBar currentSlide={page} slidesLength={slides.length} barsAmount={4} />
        <Pager
          page={page}
          keys={slides.map((_, i) => i)}
          renderPage={(i, isInPlace) => {
            const slide = slides[i];
            if (typeof slide === 'object') return <ImageTextSlide {...slide} />;
            if (slide === 'mode') return <ChooseYourMode isByMyself={isByMyself} setIsByMyself={setIsByMyself} />;
            return <EnterYourWeight weight={weight} setWeight={setWeight} isCurrentSlide={isInPlace} />;
          }}
        />
        <LargeButton
          text={strings.nextUpperCase}
          textWeight="700"
          activeButtonColor={colors.carnation}
          disabled={!isKnown}
          onPress={next}
          style={styles.button}
        />
      </AboveKeyboard>
    </SafeAreaView>
  );
}

const inKilograms = ({ text, unit }: Weight) =>
  unit === WeightMeasurementSystem.kg ? text : String(poundsKgConvert(Number(text), WeightMeasurementSystem.kg));

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    button: { margin: spacing.medium },
  });
