import { Easing, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { FillingRing } from '../parts/FillingRing';
import { AnimatedIcons } from './AnimatedIcons';
import { AnimatedImages } from './AnimatedImages';
import { AnimatedText } from './AnimatedText';
import { ChatAnimation } from './ChatAnimation';
import { Faces } from './Faces';
import { useFilm } from './useFilm';
import { WardrobeItemsAnimation } from './WardrobeItemsAnimation';

interface Props {
  isCurrentSlide: boolean;
  /** Called once, at the end of the film. */
  onContinue?: () => void;
}

/** The ring is full before the film ends. */
const ringMs = 26_000;

/** A film of half a minute about what the app will do for the user. English in every language. */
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
        <FillingRing size={40} ms={ringMs} easing={Easing.linear} />
        <View>
          <Text style={styles.text}>Just a moment...</Text>
          <Text style={styles.text}>Getting things ready for you</Text>
        </View>
      </View>
    </View>
  );
}

const slideStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, backgroundColor: colors.white },
    scene: { flex: 55, overflow: 'hidden' },
    words: { flex: 45, alignItems: 'center', justifyContent: 'space-evenly', padding: spacing.medium },
    text: { ...text.paragraph1.normal, ...textSize(14, 21), textAlign: 'center', color: colors.gray3 },
  });
