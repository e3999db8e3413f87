import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { basicColors } from './colors';
import { Icon } from './icons/Icon';

interface Props {
  color?: string;
  bold?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export function ForwardArrow({ color = basicColors.white, bold = false, size = 18, style }: Props) {
  return (
    <View style={[styles.box, style]}>
      <Icon name="arrow" size={size} strokeWidth={bold ? 2.25 : 1.75} color={color} style={styles.arrow} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  arrow: { marginLeft: 6 },
});
