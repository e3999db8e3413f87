import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Circle, Svg } from '@/ui/svg';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const rings = [200, 160, 120, 80];

/** Rings that spread from a hanger, over the upper part of the page. */
export function Waves() {
  const styles = useStyles(waveStyles);
  return (
    <View aria-hidden style={styles.box}>
      <Svg width="100%" height="100%" viewBox="-200 -200 400 400" style={StyleSheet.absoluteFill}>
        {rings.map((radius, i) => (
          <Circle key={radius} r={radius} fill={styles.red.color} fillOpacity={0.05 + 0.03 * i} />
        ))}
        <Circle r={52} fill={styles.red.color} />
      </Svg>
      <View>
        <Icon name="hanger" size={48} strokeWidth={1.4} color={styles.white.color} />
      </View>
    </View>
  );
}

const waveStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    box: { height: '45%', marginHorizontal: -16, alignItems: 'center', justifyContent: 'center' },
    red: { color: colors.carnation },
    white: { color: colors.white },
  });
