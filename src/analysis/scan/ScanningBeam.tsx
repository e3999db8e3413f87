import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Sweep } from '@/ui/motion/Sweep';

const height = 120;
const light = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.3)', 'rgba(255, 255, 255, 0)'] as const;

/** A beam of light that runs down the photo during the analysis. */
export function ScanningBeam() {
  const window = useWindowDimensions();
  return (
    <Sweep vertical from={-height} to={window.height} duration={2400} style={styles.beam}>
      <LinearGradient colors={light} style={styles.light} />
    </Sweep>
  );
}

const styles = StyleSheet.create({
  beam: { position: 'absolute', left: 0, right: 0, top: 0, height, pointerEvents: 'none' },
  light: { flex: 1 },
});
