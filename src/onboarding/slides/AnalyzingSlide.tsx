import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ExperimentResults } from '@/state/experiments';
import { useExperiments } from '@/state/experiments';
import { WardrobeAnimatedEmptyList } from '@/ui/emptyStates';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ProgressBlock } from './ProgressBlock';
import { SlideWrap } from './SlideWrap';
import { StoryHeading } from './StoryHeading';
import { useSaveDetectedTypes } from './useSaveDetectedTypes';

interface Props {
  /** True while the slide is the current one. Each time it turns true, the slide starts anew. */
  start: boolean;
  style?: StyleProp<ViewStyle>;
  /** Called once the selfie's results are saved in the profile. */
  onReady: () => void;
}

/** Fills one bar after the other, then saves the types found in the selfie. */
export function AnalyzingSlide({ start, style, onReady }: Props) {
  const styles = useStyles(slideStyles);
  const { onboardingV13, generatingFormulaLoader } = useExperiments();
  const hasFormula = isOn(generatingFormulaLoader);
  const titles = isOn(onboardingV13) ? answerTitles() : resultTitles();
  if (hasFormula) titles.push(strings.analyzingSlide_t5);
  return (
    <SlideWrap style={[styles.slide, style]}>
      {hasFormula && <WardrobeAnimatedEmptyList style={styles.picture} />}
      <StoryHeading>{hasFormula ? strings.analyzingYourAnswers : strings.analyzingSlide_header}</StoryHeading>
      <Run key={String(start)} titles={titles} start={start} onReady={onReady} />
    </SlideWrap>
  );
}

const isOn = ({ value, isFetched }: ExperimentResults['onboardingV13']) => value && isFetched;

const answerTitles = () => [
  strings.analyzingBodyParams,
  strings.stylePreferences,
  strings.shoppingExperience,
  strings.wardrobe,
];
const resultTitles = () => [
  strings.analyzingSlide_t1,
  strings.analyzingSlide_t2,
  strings.analyzingSlide_t3,
  strings.analyzingSlide_t4,
];

/** Fills all bars once, then saves. */
function Run({ titles, start, onReady }: { titles: string[] } & Pick<Props, 'start' | 'onReady'>) {
  const styles = useStyles(slideStyles);
  const [running, setRunning] = useState(0);
  const { save, hasFailed } = useSaveDetectedTypes(onReady);

  function goOn() {
    setRunning(running + 1);
    if (running + 1 === titles.length) void save();
  }

  return (
    <View style={styles.bars}>
      {titles.map((title, place) => (
        <ProgressBlock key={place} title={title} start={start && place === running} onFinish={goOn} />
      ))}
      {hasFailed && <LargeButton text={strings.unexpectedErrorButton} onPress={save} />}
    </View>
  );
}

const slideStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    slide: { justifyContent: 'center', gap: spacing.large },
    picture: { flexShrink: 1, minHeight: 0 }, // in low windows the picture shrinks, not the bars
    bars: { gap: spacing.medium, alignSelf: 'stretch' },
  });
