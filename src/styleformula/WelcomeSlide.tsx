import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  title: string;
  /** Paragraphs below it. */
  texts: string[];
  /** Goes on; without it the page has no button of its own. */
  onPress?: () => void;
}

/** A full page that invites to the style quiz, over a picture of a wardrobe. */
export function WelcomeSlide({ title, texts, onPress }: Props) {
  const styles = useStyles(slideStyles);
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <Image
        source={require('../../assets/images/quiz/wardrobeGradient.png')}
        alt=""
        loading="eager"
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.words, { marginTop: height * 0.52 }]}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {texts.map((text) => (
          <Text key={text} style={styles.text}>
            {text}
          </Text>
        ))}
      </View>
      {onPress && (
        <LargeButton
          text={strings.letsDoIt}
          withArrow
          onPress={onPress}
          style={[styles.button, { marginBottom: Math.max(bottom, 16) }]}
        />
      )}
    </View>
  );
}

const slideStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    words: { flex: 1, gap: spacing.small, paddingHorizontal: spacing.medium },
    title: { ...text.display, fontSize: moderateScale(28), lineHeight: moderateScale(36), textAlign: 'center' },
    text: { ...text.header3.normal, fontWeight: '400', color: colors.black2, opacity: 0.6, textAlign: 'center' },
    button: { marginHorizontal: spacing.medium },
  });
