import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CircleProgress } from '@/ui/controls/CircleProgress';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useTheme } from '@/ui/UserThemeProvider';
import { AnimatedIcons } from './AnimatedIcons';
import { AnimatedImages } from './AnimatedImages';
import { AnimatedText } from './AnimatedText';
import { ChatAnimation } from './ChatAnimation';
import { Faces } from './Faces';
import { useFilm } from './useFilm';
import { WardrobeItemsAnimation } from './WardrobeItemsAnimation';

interface Props {
  isCurrentSlide: boolean;
  /** Called once, when all was shown. */
  onContinue?: () => void;
}

/** Half a minute about what the app will do for the user. In English in every language. */
export function EnhanceYourBeautyAnimation({ isCurrentSlide, onContinue }: Props) {
  const styles = useStyles(slideStyles);
  const { top } = useSafeAreaInsets();
  const { values, headline } = useFilm(isCurrentSlide, onContinue);
  if (!isCurrentSlide) return null;
  return (
    <View style={styles.slide}>
      <View style={[styles.scene, { paddingTop: top }]}>
        <AnimatedImages portraits={values.portraits} />
        <ChatAnimation messages={values.messages} />
        <WardrobeItemsAnimation opacity={values.clothes} way={values.clothesWay} />
        <AnimatedIcons opacity={values.icons} way={values.iconsWay} />
        <Faces face={values.face} opacity={values.faces} />
      </View>
      <View style={styles.words}>
        <AnimatedText slide={headline} />
        <Ring />
        <View>
          <Text style={styles.text}>Just a moment...</Text>
          <Text style={styles.text}>Getting things ready for you</Text>
        </View>
      </View>
    </View>
  );
}

/** Fills long before the film ends, and stays full. */
function Ring() {
  const { colors } = useTheme();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: 100,
      duration: 26_000,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    run.start();
    return () => run.stop();
  }, [progress]);
  return (
    <CircleProgress size={40} progress={progress} progressColor={colors.carnation} backgroundColor={colors.cinderella}>
      <View />
    </CircleProgress>
  );
}

const slideStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, backgroundColor: colors.white },
    scene: { flex: 55, overflow: 'hidden' },
    words: { flex: 45, alignItems: 'center', justifyContent: 'space-evenly', padding: spacing.medium },
    text: { ...text.paragraph1.normal, lineHeight: 21, textAlign: 'center', color: colors.gray3 },
  });
