import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { settings } from '@/settings';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { RetryableImage } from '@/ui/RetryableImage';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { styleCourseImages } from '../styleCourseImages';

interface Props {
  picture?: keyof typeof styleCourseImages;
  /** A picture that is part of the app. */
  ownPicture?: number;
  title: string;
  texts: string[];
  button: string;
  onPress: () => void;
  /** Whether this page ends the step. */
  isEnd?: boolean;
  /** A button to postpone the step. */
  later?: { text: string; onPress: () => void };
}

/** A page of the style course: what a step is about, and the button that goes on. */
export function CoursePage({ picture, ownPicture, title, texts, button, onPress, isEnd = false, later }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const styles = useStyles(pageStyles);
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <ScrollView contentContainerStyle={!picture && !ownPicture && { paddingTop: top }}>
        {ownPicture && <Image source={ownPicture} alt="" style={styles.picture} />}
        {picture && (
          <RetryableImage
            source={{ uri: `${settings.staticMediaUrl}/${styleCourseImages[picture]}` }}
            style={styles.picture}
          />
        )}
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {texts.map((text) => (
            <Text key={text} style={styles.text}>
              {text}
            </Text>
          ))}
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <LargeButton text={button} textWeight="600" withArrow={!isEnd} withCheckmark={isEnd} onPress={onPress} />
        {later && <LargeButton secondary text={later.text} onPress={later.onPress} style={styles.later} />}
      </View>
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    picture: { width: '100%', height: moderateScale(337) },
    texts: { gap: 22, padding: spacing.medium },
    title: { ...text.display, ...textSize(36, 39.6) },
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 24) },
    buttons: { gap: spacing.ultraSmall, padding: spacing.medium },
    later: { borderColor: colors.white },
  });
