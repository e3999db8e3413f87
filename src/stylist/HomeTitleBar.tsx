import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Heart } from '@/looks/Heart';

/** The app's mark over the home screen, and the way to the favorites. */
export function HomeTitleBar() {
  return (
    <View style={styles.bar}>
      <Image
        source={require('../../assets/images/TitleBar/TitleIcon.png')}
        alt="Orvelle"
        contentFit="contain"
        style={styles.logo}
      />
      <Heart />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logo: { width: 43.58, height: 36 },
});
