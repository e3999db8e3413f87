import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Gap } from '@/ui/Gap';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { OnboardingEntryParams } from '../screens';
import { IntroCheckBox } from './IntroCheckBox';
import { roomBelow } from './roomBelow';
import { useWaysOn } from './useWaysOn';

/** The plain intro: what the app promises, and the consent to its terms. */
export function PlainIntro({ route }: ScreenProps<OnboardingEntryParams | undefined>) {
  const [hasAgreed, setHasAgreed] = useState(false);
  const { agree, signIn } = useWaysOn(route.params);
  const styles = useStyles(pageStyles);

  function check(isChecked: boolean) {
    if (isChecked) KivAnalytics.acceptLicenseAgreement();
    setHasAgreed(isChecked);
  }

  return (
    <SafeAreaView testID="introductionScreen" style={styles.page}>
      <View style={[styles.part, styles.top]}>
        <Image
          source={require('../../../assets/onboarding/introScreen/no_1_banner.png')}
          alt=""
          contentFit="contain"
          loading="eager"
          style={styles.banner}
        />
      </View>
      <View style={[styles.part, styles.bottom]}>
        <Text role="heading" style={styles.title}>
          {strings.introductionScreen_headerDescription1}
        </Text>
        <Text style={styles.description}>{strings.introductionScreen_description.replace('\n', ' ')}</Text>
        <Gap flex />
        <IntroCheckBox onCheck={check} />
        <View style={styles.buttons}>
          <LargeButton
            text={strings.introductionScreen_button}
            textWeight="700"
            withArrow
            disabled={!hasAgreed}
            onPress={agree}
            testID="iAgreeIntroductionButton"
          />
          {signIn && (
            <LargeButton
              secondary
              text={strings.introductionScreen_alreadySignedIn}
              textWeight="700"
              onPress={signIn}
              style={styles.signIn}
            />
          )}
        </View>
      </View>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white, paddingBottom: roomBelow },
    part: { alignItems: 'center', paddingTop: spacing.medium, paddingHorizontal: spacing.medium },
    top: { flex: 1 },
    bottom: { minHeight: '50%' }, // in low windows the texts may need more, and the picture shrinks
    banner: { width: '93%', height: '100%' },
    title: {
      fontFamily: 'Playfair Display',
      fontWeight: '800',
      ...textSize(36, 48),
      color: colors.black1,
      textAlign: 'center',
    },
    description: {
      marginVertical: spacing.small,
      ...textSize(18),
      fontWeight: '400',
      color: colors.black1,
      textAlign: 'center',
    },
    buttons: { width: '100%', marginTop: spacing.large, marginBottom: spacing.small },
    signIn: { marginTop: spacing.extraSmall, borderWidth: 0 },
  });
