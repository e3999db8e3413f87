import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from './icons/Icon';
import type { Theme } from './theme';
import { useStyles } from './useStyles';

/** The badge that marks a picture as chosen, at its top right corner. `controls/Checkmark` is the bare tick. */
export function Checkmark({ active, style }: { active?: boolean; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(badgeStyles);
  if (!active) return null;
  return (
    <View style={[styles.badge, style]}>
      <Icon name="check" size={14} strokeWidth={2.5} color="white" />
    </View>
  );
}

const badgeStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    badge: {
      position: 'absolute',
      top: 7,
      right: 7,
      width: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.black2,
      borderRadius: borderRadius.small - 2,
    },
  });
