import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { deviceInfo } from '@/device/deviceInfo';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** What our support asks for. */
export function AppVersionUserId() {
  const { user_id } = useAccountContext();
  const styles = useStyles(rowStyles);
  return (
    <View>
      <Text style={styles.text}>
        {strings.version} {deviceInfo.appVersion}.{deviceInfo.build}
      </Text>
      <Text selectable style={styles.text}>
        ID: {user_id}
      </Text>
    </View>
  );
}

const rowStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({ text: { ...text.paragraph1.normal, textAlign: 'center', color: colors.darkGray } });
