import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import type { BodyMeasurements } from '@/api/account';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsEventsEnum } from '@/telemetry/milestones';
import { StoriesCounterBar } from '@/ui/controls/StoriesCounterBar';
import { NavBar } from '@/ui/NavBar';
import { Pager } from '@/ui/Pager';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { EnterBodyMeasurementSlide } from './EnterBodyMeasurementSlide';
import type { Measurement } from './measurementSlidesConfig';
import { useSaveOnLeaving } from './useSaveOnLeaving';

/** Asks for the user's measurements one after the other. If the user leaves early, what they have entered is saved. */
export default function EnterBodyMeasurementsSlidesScreen() {
  const { body_measurements } = useAccountContext();
  const { bodyMeasurements } = useHandbooksContext();
  const [page, setPage] = useState(0);
  const { answer, finish, isSaving } = useAnswers();
  const styles = useStyles(pageStyles);

  function next(measurement: Measurement, cm: number | null) {
    if (cm !== null) answer({ [measurement]: cm });
    if (page < bodyMeasurements.length - 1) setPage(page + 1);
    else void finish();
  }

  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={bodyMeasurements[page]?.title} />
      <StoriesCounterBar currentSlide={page} slidesLength={bodyMeasurements.length} />
      <Pager
        page={page}
        keys={bodyMeasurements.map(({ resource_name }) => resource_name)}
        renderPage={(i, isInPlace) => {
          const { resource_name } = bodyMeasurements[i];
          return (
            <EnterBodyMeasurementSlide
              resourceName={resource_name}
              initialValue={body_measurements[resource_name]}
              isCurrentSlide={isInPlace}
              isSaving={isSaving}
              onDone={(cm) => next(resource_name, cm)}
            />
          );
        }}
      />
    </SafeAreaView>
  );
}

/** Collects the entered measurements. They are saved at the end, or when the user leaves before. */
function useAnswers() {
  const answers = useRef<BodyMeasurements>({});
  const [isSaving, setIsSaving] = useState(false);
  const { replace } = useTypedNavigation();
  const saveProfile = useSaveProfile();

  function answer(measured: BodyMeasurements) {
    answers.current = { ...answers.current, ...measured };
  }
  async function finish() {
    setIsSaving(true);
    const isSaved = await saveProfile({ body_measurements: answers.current });
    setIsSaving(false);
    if (!isSaved) return;
    answers.current = {}; // saved: from here on the list of measurements is responsible
    KivAnalytics.sendEvent(KivAmplitudeAnalyticsEventsEnum.body_analysis_done);
    const fromScreen = ScreenNames.enterBodyMeasurementsSlidesScreen;
    replace('bodyMeasurementsScreen', { fromScreen, buttonText: strings.save });
  }

  useSaveOnLeaving(() => answers.current);

  return { answer, finish, isSaving };
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
