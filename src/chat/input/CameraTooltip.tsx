import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

/** A one-time tip that points to the camera button beside the input. */
export function CameraTooltip() {
  const styles = useStyles(tipStyles);
  return (
    <View style={styles.bubble}>
      <Text style={styles.text}>{strings.cameraTooltip_title}</Text>
      <View style={styles.pointer} />
    </View>
  );
}

const tipStyles = ({ colors, borderRadius, spacing }: Theme) =>
  StyleSheet.create({
    bubble: {
      position: 'absolute',
      top: -moderateScale(50),
      left: spacing.medium,
      height: moderateScale(40),
      justifyContent: 'center',
      paddingHorizontal: 16,
      borderRadius: borderRadius.small,
      backgroundColor: colors.dove1,
      pointerEvents: 'none',
    },
    text: { ...textSize(16, 20), fontWeight: '500' },
    pointer: {
      position: 'absolute',
      bottom: -5,
      left: 19,
      width: 12,
      height: 12,
      transform: [{ rotate: '45deg' }],
      backgroundColor: colors.dove1,
    },
  });
