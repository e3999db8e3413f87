import { StyleSheet, View } from 'react-native';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { SlideWrap } from './SlideWrap';
import { Stars } from './Stars';
import { StoryHeading } from './StoryHeading';

/** Promises help with colors, and quotes a user's review. English in every language. */
export function ColorMatchingHelpSlide() {
  const styles = useStyles(slideStyles);
  return (
    <SlideWrap>
      <StoryHeading>Struggling with color matching? Orvelle makes it easy</StoryHeading>
      <Image
        source={require('../../../assets/images/onboarding/onboarding_selfie.png')}
        contentFit="contain"
        style={styles.selfie}
      />
      <View style={styles.review}>
        <Stars />
        <View style={styles.line}>
          <Text style={styles.name}>Hannah</Text>
          <Text style={styles.date}>12 Mar, 2025</Text>
        </View>
        <Text style={styles.words}>
          I bought a coral sweater from my palette, and my skin looks rested all of a sudden. It even brings out the
          green in my eyes and the warmth in my hair!
        </Text>
      </View>
    </SlideWrap>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    selfie: { flex: 1, width: '100%', minHeight: 0, maxHeight: 240, marginVertical: spacing.large },
    review: {
      alignSelf: 'stretch',
      gap: spacing.extraSmall,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.gray16,
    },
    line: { flexDirection: 'row', justifyContent: 'space-between' },
    name: text.header4.normal,
    date: { ...text.paragraph1.normal, color: colors.darkGray },
    words: text.paragraph1.normal,
  });
