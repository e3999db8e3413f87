import { ActivityIndicator, StatusBar, StyleSheet, View } from 'react-native';
import { isAndroid } from '@/device/platform';
import { BlackScreen } from '@/navigation/BlackScreen';
import { basicColors } from '@/ui/colors';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';

type Props = { status: string; hideStatus?: false } | { status?: undefined; hideStatus: true };

/** The splash picture, with a line that says what the app is waiting for. */
export function SplashScreenWithStatus({ status = '', hideStatus }: Props) {
  return (
    <BlackScreen>
      {isAndroid && <StatusBar barStyle="dark-content" backgroundColor={basicColors.black} />}
      {!hideStatus && (
        <View style={styles.row}>
          <ActivityIndicator size="small" color={basicColors.white} accessibilityLabel={status} />
          <Text style={styles.status}>{`${status.charAt(0).toUpperCase()}${status.slice(1).toLowerCase()}..`}</Text>
        </View>
      )}
    </BlackScreen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, top: moderateScale(50) },
  status: { color: basicColors.white, opacity: 0.6 },
});
