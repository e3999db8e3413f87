import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onBack } from '@/device/back';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Slide1, Slide3, Slide4 } from './InstructionSlides';
import { VideoInstructionSlides, type VideoInstructionSlidesProps } from './VideoInstructionSlides';

/**
 * The selfie's instructions inside another flow: an introduction, then the films. Where these have not all come by the
 * time the user goes on, two still pages stand in for good.
 */
export function SelfieVideoInstructionSlides(props: VideoInstructionSlidesProps) {
  const styles = useStyles(slidesStyles);
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const pager = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const [haveFilmsCome, setHaveFilmsCome] = useState(false);
  const [showsFilms, setShowsFilms] = useState(true);
  useEffect(() => onBack(() => true), []);

  function goTo(next: number) {
    pager.current?.scrollTo({ x: next * width, animated: true });
    setPage(next);
  }
  function leaveIntroduction() {
    if (!haveFilmsCome) setShowsFilms(false);
    goTo(1);
  }

  return (
    <ScrollView ref={pager} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
      <View style={[styles.page, { width }]}>
        <Slide1 />
        <ContinueButton onPress={leaveIntroduction} />
      </View>
      {showsFilms ? (
        <View style={{ width }}>
          <VideoInstructionSlides {...props} start={page === 1} onAllVideosLoaded={() => setHaveFilmsCome(true)} />
        </View>
      ) : (
        <>
          <View style={[styles.page, { width, paddingTop: top }]}>
            <Slide3 />
            <ContinueButton onPress={() => goTo(2)} />
          </View>
          <View style={[styles.page, { width, paddingTop: top }]}>
            <Slide4 />
            <ContinueButton onPress={props.onFinishPress} />
          </View>
        </>
      )}
    </ScrollView>
  );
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
    page: { backgroundColor: colors.white },
    button: { marginHorizontal: spacing.medium },
    red: { backgroundColor: colors.Red },
  });
