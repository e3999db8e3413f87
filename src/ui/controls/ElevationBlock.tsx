import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isIOS } from '@/device/platform';
import { JitterTouchableOpacity, type JitterTouchableOpacityProps } from '../Touchable';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

/** An `onPress` makes the whole card pressable. */
type Props = Omit<JitterTouchableOpacityProps, 'style'> & {
  containerStyles?: StyleProp<ViewStyle>;
};

/** A rounded card that floats over the page, its content in a row. */
export function ElevationBlock({ containerStyles, ...touchable }: Props) {
  const styles = useStyles(blockStyles);
  return <JitterTouchableOpacity {...touchable} style={[styles.card, containerStyles]} />;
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
      shadowOpacity: isIOS ? 1 : 0.08, // only browsers use it: Android phones draw the shadow by `elevation`
      shadowOffset: { width: 2, height: 2 },
      shadowColor: isIOS ? colors.gray1 : undefined,
      elevation: 8,
    },
  });
