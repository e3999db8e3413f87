import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { askForReview } from '@/device/storeReview';
import { strings } from '@/i18n/strings';
import { wasAskedToRate } from '@/state/ratingMarks';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Stars } from './Stars';
import { StoryHeading } from './StoryHeading';

/** Asks for a rating in the store, once. After that the same button goes on. */
export function AskToRateSlide({ goToNextSlide }: { goToNextSlide: () => void }) {
  const styles = useStyles(slideStyles);
  const [wasAsked, setWasAsked] = useState(false);

  async function rate() {
    await askForReview();
    void wasAskedToRate.change(() => true);
    setWasAsked(true);
  }

  return (
    <View style={styles.slide}>
      <Image
        source={require('../../../assets/images/onboarding/ask_to_rate.png')}
        alt=""
        contentFit="contain"
        loading="eager"
        style={styles.picture}
      />
      <View style={styles.words}>
        <Text style={styles.subtitle}>{strings.onboarding_askToRateSubtitle}</Text>
        <StoryHeading>{strings.onboarding_askToRateTitle}</StoryHeading>
        <Stars size={30} />
      </View>
      <LargeButton
        text={wasAsked ? strings.next : strings.onboarding_askToRateButton}
        withArrow
        activeButtonColor={styles.button.backgroundColor}
        onPress={wasAsked ? goToNextSlide : () => void rate()}
        style={styles.button}
      />
    </View>
  );
}

const slideStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1 },
    picture: { flexShrink: 1, width: '100%', height: moderateScale(224) },
    words: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.medium,
      paddingHorizontal: spacing.large,
    },
    subtitle: { ...text.header3.normal, fontWeight: '400', color: colors.gray3 },
    button: { marginHorizontal: spacing.medium, marginBottom: spacing.small, backgroundColor: colors.carnation },
  });
