import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

/** The app's mark over the home screen. */
export function HomeTitleBar() {
  return (
    <View style={styles.bar}>
      <Image
        source={require('../../assets/images/TitleBar/TitleIcon.png')}
        alt="Orvelle"
        contentFit="contain"
        style={styles.logo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', alignItems: 'center' },
  logo: { width: 43.58, height: 36 },
});
