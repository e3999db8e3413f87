import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { ExclamationMark } from '@/ui/ExclamationMark';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { AnalysisParams } from '../screens';

/** Stands in the place of a selfie camera whose photo didn't get through. Its opener decides how to try again. */
export default function CameraNetworkErrorScreen({ route }: ScreenProps<AnalysisParams['cameraNetworkError']>) {
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, styles.page.padding) }]}>
      <View style={styles.middle}>
        <ExclamationMark size={60} backgroundColor={styles.mark.color} />
        <Text role="heading" style={styles.title}>
          {strings.cameraNetworkError_title}
        </Text>
        <Text style={styles.text}>{strings.cameraNetworkError_text}</Text>
      </View>
      <LargeButton
        text={strings.cameraNetworkError_button}
        textWeight="600"
        withReloadWhite
        iconBeforeTitle
        onPress={route.params.onRetry}
      />
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium, backgroundColor: colors.white },
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    mark: { color: colors.carnation },
    title: {
      ...text.header1.normal,
      fontWeight: '800',
      lineHeight: 38,
      textAlign: 'center',
      marginTop: spacing.large,
      marginBottom: spacing.small,
    },
    text: { ...text.header3.normal, fontWeight: '400', textAlign: 'center' },
  });
