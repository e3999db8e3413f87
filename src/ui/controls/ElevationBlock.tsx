import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isIOS } from '@/device/platform';
import type { Theme } from '../theme';
import { JitterTouchableOpacity, type JitterTouchableOpacityProps } from '../Touchable';
import { useStyles } from '../useStyles';

interface Props {
  /** Makes the whole card pressable. */
  onPress?: JitterTouchableOpacityProps['onPress'];
  containerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A rounded card that floats over the page, its content in a row. */
export function ElevationBlock({ onPress, containerStyles, children }: Props) {
  const styles = useStyles(blockStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={[styles.card, containerStyles]}>
      {children}
    </JitterTouchableOpacity>
  );
}

const blockStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      width: '100%',
      flexDirection: 'row',
      borderRadius: borderRadius.medium,
      backgroundColor: colors.background,
      padding: borderRadius.medium - 2,
      paddingTop: borderRadius.small,
      shadowRadius: 6,
      shadowOpacity: 1,
      shadowOffset: { width: 2, height: 2 },
      shadowColor: isIOS ? colors.gray1 : undefined,
      elevation: 8,
    },
  });
