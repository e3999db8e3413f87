import { ActivityIndicator, ImageBackground, StatusBar, StyleSheet, View } from 'react-native';
import { isAndroid } from '@/device/platform';
import { basicColors } from '@/ui/colors';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';

type Props = { status: string; hideStatus?: false } | { status?: undefined; hideStatus: true };

/** The splash picture, with a line that says what the app is waiting for. */
export function SplashScreenWithStatus({ status = '', hideStatus }: Props) {
  return (
    <ImageBackground source={require('../../assets/onboarding/splash.png')} style={styles.page}>
      {isAndroid && <StatusBar barStyle="dark-content" backgroundColor={basicColors.black} />}
      {!hideStatus && (
        <View style={styles.row}>
          <ActivityIndicator size="small" color={basicColors.white} />
          <Text style={styles.status}>{`${status.charAt(0).toUpperCase()}${status.slice(1).toLowerCase()}..`}</Text>
        </View>
      )}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: basicColors.black },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, top: moderateScale(50) },
  status: { color: basicColors.white, opacity: 0.6 },
});
