import { setStringAsync } from 'expo-clipboard';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { deviceInfo } from '@/device/deviceInfo';
import { isIOS } from '@/device/platform';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { ToastContent } from '@/ui/ToastContent';
import { useToastContext } from '@/ui/ToastProvider';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Version and user id, which our support asks for. A press copies them. */
export function AppVersionUserId() {
  const { user_id } = useAccountContext();
  const { showToastWithComponent } = useToastContext();
  const styles = useStyles(rowStyles);
  const version = `${deviceInfo.appVersion}.${deviceInfo.build}`;

  async function copy() {
    await setStringAsync(`\n    UserID: ${user_id} App version: ${version}`);
    if (!isIOS) return; // Android shows a message of its own
    const component = <ToastContent message={strings.copied} />;
    showToastWithComponent({ component, toastKey: `CopiedToClipBoard-${Math.random()}`, time: 1000 });
  }

  return (
    <JitterTouchableOpacity onPress={() => void copy().catch(() => {})} style={styles.row}>
      <View>
        <Text style={styles.text}>
          {strings.version} {version}
        </Text>
        <Text style={styles.text}>ID: {user_id}</Text>
      </View>
      <Icon name="copy" size={18} color={styles.text.color} />
    </JitterTouchableOpacity>
  );
}

const rowStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.medium,
    },
    text: { ...text.paragraph1.normal, textAlign: 'center', color: colors.darkGray },
  });
