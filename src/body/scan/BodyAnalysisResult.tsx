import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import type { BodyParams } from '../screens';

const reasons = [
  { icon: 'measure', text: 'The distance between the feet is', boldText: ' more than 15 cm.' },
  { icon: 'retake', text: 'There is a tilt of the head.', boldText: '\nKeep your head straight.' },
  { icon: 'height', text: 'Hands below the waist level.', boldText: '\nKeep your hands at waist level.' },
] as const;

/** Lists what makes measurements inaccurate. The user takes new photos or keeps the result. */
export default function BodyAnalysisResult({ route }: ScreenProps<BodyParams['bodyAnalysisResult']>) {
  const { weight, isSelfie } = route.params;
  const { navigate, replace } = useTypedNavigation();
  const { colors } = useTheme();
  const styles = useStyles(pageStyles);

  function goOn() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.body_scan_mode_done, { is_by_myself_mode: isSelfie });
    replace('bodyMeasurementsScreen', { fromScreen: ScreenNames.bodyAnalysisResult, buttonText: strings.save });
  }

  return (
    <SafeAreaView style={styles.page}>
      <ScrollView contentContainerStyle={styles.middle}>
        <Icon name="notice" size={56} color={colors.carnation} />
        <Text role="heading" style={styles.title}>
          {strings.bodyAnalysisResults_title}
        </Text>
        {reasons.map(({ icon, text, boldText }) => (
          <View key={text} style={styles.reason}>
            <Icon name={icon} size={32} />
            <Text style={styles.text}>
              {text}
              <Text style={styles.bold}>{boldText}</Text>
            </Text>
          </View>
        ))}
      </ScrollView>
      <LargeButton
        secondary
        CustomIcon={<Icon name="reload" size={18} />}
        text={strings.bodyAnalysisResults_button1}
        textWeight="600"
        onPress={() => navigate('bodyCamera', { weight, isSelfie })}
      />
      <LargeButton
        text={strings.continueUppercase}
        textWeight="700"
        activeButtonColor={colors.carnation}
        onPress={goOn}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, gap: 14, padding: spacing.medium, backgroundColor: colors.white },
    middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 9 },
    title: { ...text.header3.bold, maxWidth: 300, marginBottom: spacing.large, textAlign: 'center' },
    reason: {
      alignSelf: 'stretch',
      minHeight: 84,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.medium,
      padding: spacing.medium,
      borderRadius: 10,
      backgroundColor: colors.gray15,
    },
    text: { ...text.header4.normal, fontWeight: '400', flex: 1 },
    bold: { fontWeight: '600' },
  });
