import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Slide1, Slide3, Slide4 } from './InstructionSlides';

/** The selfie's instructions as still pages that only the button turns. */
export function Slides({ onFinishPress }: { onFinishPress?: () => void }) {
  const styles = useStyles(slidesStyles);
  const { width } = useWindowDimensions();
  const navigation = useTypedNavigation();
  const pager = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const buttons = [
    strings.photoInstructionSlides_button1,
    strings.photoInstructionSlides_button2,
    strings.photoInstructionSlides_button3,
  ];

  useEffect(() => {
    const fromScreen = getCurrentRoute(navigation)?.name;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.photoInstructionsView, { fromScreen });
  }, [navigation]);

  function turn() {
    if (page === buttons.length - 1) return onFinishPress?.();
    pager.current?.scrollTo({ x: (page + 1) * width, animated: true });
    setPage(page + 1);
  }

  return (
    <View style={styles.page}>
      <ScrollView ref={pager} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
        <Slide1
          title1={strings.photoInstructionSlides_slide1Title1}
          title2={strings.photoInstructionSlides_slide1Title2}
        />
        <Slide3 />
        <Slide4 />
      </ScrollView>
      <LargeButton
        text={buttons[page]}
        onPress={turn}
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
