import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

interface Props {
  title: string;
  /** Paragraphs below the title. */
  texts: string[];
  /** The buttons at the bottom. */
  children?: ReactNode;
}

/** A full page that invites the user to the style quiz, with a picture of a wardrobe in the background. */
export function WelcomeSlide({ title, texts, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const styles = useStyles(slideStyles, bottom);
  return (
    <View style={styles.page}>
      <Image
        source={require('../../assets/images/quiz/wardrobeGradient.png')}
        alt=""
        loading="eager"
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.clothes, { flexBasis: height * 0.52 }]} />
      <View style={styles.words}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {texts.map((text) => (
          <Text key={text} style={styles.text}>
            {text}
          </Text>
        ))}
      </View>
      {children && <View style={styles.buttons}>{children}</View>}
    </View>
  );
}

const slideStyles = ({ colors, text, spacing }: Theme, bottom: number) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    clothes: { flexShrink: 1 }, // shrinks if the texts need the room
    words: { flexGrow: 1, gap: spacing.small, paddingHorizontal: spacing.medium },
    title: { ...text.display, ...textSize(28, 36), textAlign: 'center' },
    text: { ...text.header3.normal, fontWeight: '400', color: colors.black2, opacity: 0.6, textAlign: 'center' },
    buttons: { gap: spacing.extraSmall, padding: spacing.medium, paddingBottom: Math.max(bottom, spacing.medium) },
  });
