import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUnsentPhotos } from '@/api/unsentPhotos';
import { strings } from '@/i18n/strings';
import { preloadScreen } from '@/navigation/stackScreens';
import { useNoWayBack } from '@/onboarding/useNoWayBack';
import { LargeButton } from '@/ui/LargeButton';
import { Pager } from '@/ui/Pager';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Slide1, Slide3, Slide4 } from './InstructionSlides';
import { unsentSelfie } from './parts/unsentSelfie';
import { VideoInstructionSlides, type VideoInstructionSlidesProps } from './parts/VideoInstructionSlides';

/**
 * The selfie's instructions inside another flow: an introduction, then the films. If the films aren't all loaded when
 * the user goes on, two still pages replace them for good. Users whose selfie waits to be analyzed have seen them: the
 * camera follows at once.
 */
export function SelfieVideoInstructionSlides(props: VideoInstructionSlidesProps) {
  const styles = useStyles(slidesStyles);
  const { top } = useSafeAreaInsets();
  const [page, setPage] = useState(0);
  const [haveFilmsCome, setHaveFilmsCome] = useState(false);
  const [showsFilms, setShowsFilms] = useState(true);
  const hasSelfie = useUnsentPhotos(unsentSelfie).length > 0;
  useNoWayBack();
  useEffect(() => preloadScreen('styleTypeAnalysisScreen'), []);

  function leaveIntroduction() {
    if (hasSelfie) return props.onFinishPress?.();
    if (!haveFilmsCome) setShowsFilms(false);
    setPage(1);
  }

  const introduction = (
    <View key="introduction" style={styles.page}>
      <Slide1 />
      <ContinueButton onPress={leaveIntroduction} />
    </View>
  );
  const films = (
    <VideoInstructionSlides
      {...props}
      key="films"
      start={page === 1}
      onAllVideosLoaded={() => setHaveFilmsCome(true)}
    />
  );
  const stillPages = [
    <View key="posture" style={[styles.page, { paddingTop: top }]}>
      <Slide3 />
      <ContinueButton onPress={() => setPage(2)} />
    </View>,
    <View key="view" style={[styles.page, { paddingTop: top }]}>
      <Slide4 />
      <ContinueButton onPress={props.onFinishPress} />
    </View>,
  ];
  const pages = [introduction, ...(showsFilms ? [films] : stillPages)];
  return <Pager page={page} keys={pages.map(({ key }) => key!)} renderPage={(i) => pages[i]} />;
}

function ContinueButton({ onPress }: { onPress?: () => void }) {
  const styles = useStyles(slidesStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <LargeButton
      text={strings.continue}
      onPress={onPress}
      activeButtonColor={styles.red.backgroundColor}
      style={[styles.button, { marginBottom: Math.max(bottom, 16) }]}
    />
  );
}

const slidesStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    button: { marginHorizontal: spacing.medium },
    red: { backgroundColor: colors.Red },
  });
