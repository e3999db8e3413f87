import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Slide2, Slide3, Slide4 } from '../InstructionSlides';
import { RetakeSelfieSlide, WhiteSheetSlideStyleCourse } from './slides';

type Props = { slideIndex: number; setSlideIndex: (index: number) => void; onFinishPress: () => void };

/** Pages that only the button turns. */
export function WhiteSheetInstructionSlides({ slideIndex, setSlideIndex, onFinishPress }: Props) {
  const styles = useStyles(slidesStyles);
  const { width } = useWindowDimensions();
  const navigation = useTypedNavigation();
  const pager = useRef<ScrollView>(null);
  const buttons = [
    strings.whiteSheetInstructionSlides_button0,
    strings.whiteSheetInstructionSlides_button1,
    strings.whiteSheetInstructionSlides_button2,
    strings.whiteSheetInstructionSlides_button3,
    strings.whiteSheetInstructionSlides_button3,
  ];
  const isFirst = slideIndex === 0;
  useEffect(() => {
    const fromScreen = getCurrentRoute(navigation)?.name;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.photoInstructionsView, { fromScreen });
  }, [navigation]);

  function turn() {
    if (slideIndex === buttons.length - 1) return onFinishPress();
    pager.current?.scrollTo({ x: (slideIndex + 1) * width, animated: true });
    setSlideIndex(slideIndex + 1);
  }
  return (
    <View style={styles.page}>
      <ScrollView ref={pager} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
        <RetakeSelfieSlide />
        <WhiteSheetSlideStyleCourse />
        <Slide2 />
        <Slide3 />
        <Slide4 />
      </ScrollView>
      <View style={styles.buttons}>
        <LargeButton text={buttons[slideIndex]} textWeight="700" withArrow={isFirst} onPress={turn} />
        {isFirst && (
          <LargeButton
            text={strings.whiteSheetInstructionSlides_buttonLater}
            activeButtonColor="transparent"
            activeTextColor={styles.later.color}
            onPress={() => navigation.pop()}
          />
        )}
      </View>
    </View>
  );
}

const slidesStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({ page: { flex: 1 }, buttons: { padding: spacing.medium }, later: { color: colors.black } });
