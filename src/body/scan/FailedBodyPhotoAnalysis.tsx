import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { AlertBox } from '@/ui/alerts';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import type { BodyParams } from '../screens';
import { mapTaskErrorToText } from './errors';

/** Tells why the scan failed, and leads to the tips or back to the camera. */
export default function FailedBodyPhotoAnalysis({ route }: ScreenProps<BodyParams['failedBodyPhotoAnalysis']>) {
  const { weight, isSelfie, error = '', customError } = route.params;
  const { replace } = useTypedNavigation();
  const { colors } = useTheme();
  const styles = useStyles(pageStyles);
  const message =
    (customError ?? mapTaskErrorToText(error)) ||
    `${strings.failedBodyAnalysis_text1}\n${strings.failedBodyAnalysis_text2}`;
  return (
    <SafeAreaView style={styles.page}>
      <AlertBox says={`${strings.failedBodyAnalysis_title}. ${message}`} style={styles.middle}>
        <View style={styles.badge}>
          <Icon name="badSelfie" size={56} color={colors.Red} />
        </View>
        <Text role="heading" style={styles.title}>
          {strings.failedBodyAnalysis_title}
        </Text>
        <Text style={styles.text}>{message}</Text>
      </AlertBox>
      <LargeButton
        secondary
        text={strings.failedBodyAnalysis_button1}
        textWeight="700"
        onPress={() => replace('takeMeasurements3DLook', { weight })}
      />
      <LargeButton
        CustomIcon={<Icon name="reload" size={18} color={colors.white} />}
        text={strings.failedBodyAnalysis_button2}
        textWeight="700"
        activeButtonColor={colors.carnation}
        onPress={() => replace('bodyCamera', { weight, isSelfie })}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, gap: 14, padding: spacing.medium, backgroundColor: colors.white },
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.medium },
    badge: { padding: spacing.large, borderRadius: borderRadius.round, backgroundColor: colors.linen },
    title: text.header2.bold,
    text: { ...text.header3.normal, fontWeight: '400', ...textSize(18, 26), textAlign: 'center' },
  });
