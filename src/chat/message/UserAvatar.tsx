import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { moderateScale } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

export const avatarSize = moderateScale(26);

/** The stylist's icon beside their messages. */
export function UserAvatar({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(avatarStyles);
  return (
    <View style={[styles.circle, style]}>
      <Icon name="stylist" size={16} color="white" />
    </View>
  );
}

const avatarStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    circle: {
      width: avatarSize,
      height: avatarSize,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: avatarSize / 2,
      backgroundColor: colors.carnation,
    },
  });
