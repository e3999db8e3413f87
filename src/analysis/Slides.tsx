import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { Pager } from '@/ui/Pager';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Slide1, Slide3, Slide4 } from './InstructionSlides';

/** The selfie's instructions as still pages. Only the button turns them, not a swipe. */
export function Slides({ onFinishPress }: { onFinishPress?: () => void }) {
  const styles = useStyles(slidesStyles);
  const navigation = useTypedNavigation();
  const [page, setPage] = useState(0);
  const slides = [
    {
      slide: (
        <Slide1
          title1={strings.photoInstructionSlides_slide1Title1}
          title2={strings.photoInstructionSlides_slide1Title2}
        />
      ),
      button: strings.photoInstructionSlides_button1,
    },
    { slide: <Slide3 />, button: strings.photoInstructionSlides_button2 },
    { slide: <Slide4 />, button: strings.photoInstructionSlides_button3 },
  ];

  useEffect(() => {
    const fromScreen = getCurrentRoute(navigation)?.name;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.photoInstructionsView, { fromScreen });
  }, [navigation]);

  return (
    <View style={styles.page}>
      <Pager page={page} keys={[1, 3, 4]} renderPage={(i) => slides[i].slide} />
      <LargeButton
        text={slides[page].button}
        onPress={() => (page < slides.length - 1 ? setPage(page + 1) : onFinishPress?.())}
        activeButtonColor={styles.red.backgroundColor}
        style={styles.button}
      />
    </View>
  );
}

const slidesStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    button: { margin: spacing.medium },
    red: { backgroundColor: colors.Red },
  });
