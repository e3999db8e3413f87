import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import type { WardrobeParams } from '../screens';

/** Says what is wrong with the photo of the outfit, and leads back to the camera. */
export default function PhotoErrorScreen({ route }: ScreenProps<WardrobeParams['photoError']>) {
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + styles.page.padding }]}>
      <View style={styles.words}>
        <Icon name="notice" size={60} strokeWidth={1.4} color={styles.mark.color} />
        <Text role="heading" style={styles.title}>
          {route.params.errorMessage}
        </Text>
        <Text style={styles.text}>{strings.pleaseRetakePhoto}</Text>
      </View>
      <LargeButton text={strings.plainButton} withReloadWhite iconBeforeTitle onPress={goBack} />
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium, backgroundColor: colors.white },
    words: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: spacing.medium },
    mark: { color: colors.carnation },
    title: { ...text.display, textAlign: 'center' },
    text: { ...text.header4.normal, textAlign: 'center' },
  });
