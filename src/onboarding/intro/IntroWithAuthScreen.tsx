import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { SignInButtons } from '@/profile/SignInButtons';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { LegalText } from '../LegalText';
import type { OnboardingEntryParams } from '../screens';
import { roomBelow } from './roomBelow';
import { useWaysOn } from './useWaysOn';

/** An intro that offers to sign in at once. The cross skips that and starts the quiz. */
export function IntroWithAuthScreen({ route }: ScreenProps<OnboardingEntryParams | undefined>) {
  const { hideClose, emailLoginOnly } = route.params ?? {};
  const { startQuiz } = useWaysOn(route.params);
  const styles = useStyles(pageStyles);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingAuthView), []);
  return (
    <SafeAreaView testID="introductionScreen" style={styles.page}>
      <View style={styles.top}>{!hideClose && <DarkCloseButton size={24} onPress={startQuiz} />}</View>
      <Image
        source={require('../../../assets/onboarding/introScreen/no_1_banner.png')}
        alt=""
        resizeMode="contain"
        style={styles.banner}
      />
      <View style={styles.words}>
        <Text role="heading" style={styles.title}>
          {strings.headerDescription1}
        </Text>
        <Text style={styles.description}>{strings.introductionScreen_description.replace('\n', ' ')}</Text>
      </View>
      <SignInButtons route={route} emailOnly={emailLoginOnly} reportAs={AnalyticsEventsEnum.onboardingAuthDone} />
      <LegalText parts={[strings.terms1, strings.terms2, strings.terms3, strings.terms4]} style={styles.terms} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, paddingHorizontal: spacing.medium, paddingBottom: roomBelow, backgroundColor: colors.white },
    top: { height: 44, marginLeft: -spacing.small },
    banner: { flex: 1, minHeight: 120, width: '93%', alignSelf: 'center' },
    words: { gap: spacing.small, marginVertical: moderateScale(24) },
    title: { ...text.display, ...textSize(30, 38), textAlign: 'center' },
    description: { ...text.header3.normal, fontWeight: '400', ...textSize(18, 24), textAlign: 'center' },
    terms: {
      ...text.paragraph2.normal,
      ...textSize(12, 16.8),
      marginTop: moderateScale(24),
      marginBottom: spacing.small,
      textAlign: 'center',
    },
  });
