import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { Pager } from '@/ui/Pager';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Slide2, Slide3, Slide4 } from '../InstructionSlides';
import { RetakeSelfieSlide, WhiteSheetSlideStyleCourse } from './slides';

type Props = { slideIndex: number; setSlideIndex: (index: number) => void; onFinishPress: () => void };

const slides = [
  <RetakeSelfieSlide key="retake" />,
  <WhiteSheetSlideStyleCourse key="sheet" />,
  <Slide2 key="light" />,
  <Slide3 key="posture" />,
  <Slide4 key="view" />,
];

/** The instructions with the white sheet. Only the button turns the pages, not a swipe. */
export function WhiteSheetInstructionSlides({ slideIndex, setSlideIndex, onFinishPress }: Props) {
  const styles = useStyles(slidesStyles);
  const navigation = useTypedNavigation();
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

  const goOn = () => (slideIndex < slides.length - 1 ? setSlideIndex(slideIndex + 1) : onFinishPress());
  return (
    <View style={styles.page}>
      <Pager page={slideIndex} keys={slides.map((_, i) => i)} renderPage={(i) => slides[i]} />
      <View style={styles.buttons}>
        <LargeButton text={buttons[slideIndex]} textWeight="700" withArrow={isFirst} onPress={goOn} />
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
