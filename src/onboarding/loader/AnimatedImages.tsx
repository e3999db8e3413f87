import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import { basicColors } from '@/ui/colors';
import { Image } from '@/ui/Image';

const women = [
  require('../../../assets/images/onboarding/loader/woman1.png'),
  require('../../../assets/images/onboarding/loader/woman2.png'),
];

/** Two portraits that fade in one after the other, behind everything else. */
export function AnimatedImages({ portraits }: { portraits: Animated.Value[] }) {
  return portraits.map((opacity, i) => (
    <Animated.View key={i} style={[StyleSheet.absoluteFill, { opacity }]} aria-hidden>
      <Image source={women[i]} alt="" loading="eager" contentPosition="top" style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['#FFFFFF00', basicColors.white]} style={styles.fade} />
    </Animated.View>
  ));
}

const styles = StyleSheet.create({ fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '35%' } });
