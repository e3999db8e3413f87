import { ImageBackground, StyleSheet } from 'react-native';
import { basicColors } from '@/ui/colors';

/** The splash picture, for as long as nobody knows which screen comes first. */
export const BlackScreen = () => (
  <ImageBackground source={require('../../assets/onboarding/splash.png')} resizeMode="stretch" style={styles.page} />
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: basicColors.black } });
