import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CloseButton } from '@/ui/buttons';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  text: string;
  /** Shown after the text. */
  children?: ReactNode;
  /** Called when the user closes the banner. */
  onPress: () => void;
  /** The place of the pointer on the upper edge, in points from the right end. By default in the middle. */
  pointerRight?: number;
  style?: StyleProp<ViewStyle>;
}

/** A dark hint that points at what it is about. */
export function NotificationBanner({ text, children, onPress, pointerRight, style }: Props) {
  const styles = useStyles(bannerStyles);
  return (
    <View role="status" style={[styles.banner, style]}>
      <View style={[styles.pointer, pointerRight === undefined ? styles.centered : { right: pointerRight }]} />
      <Text style={styles.text}>{text}</Text>
      {children}
      <CloseButton onPress={onPress} size={20} />
    </View>
  );
}

const bannerStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.extraSmall,
      minHeight: 50,
      paddingHorizontal: spacing.medium,
      paddingVertical: spacing.extraSmall,
      borderRadius: borderRadius.large,
      backgroundColor: colors.black2,
    },
    pointer: {
      position: 'absolute',
      top: -6,
      width: 16,
      height: 16,
      transform: [{ rotate: '45deg' }],
      backgroundColor: colors.black2,
    },
    centered: { left: '50%' },
    text: { ...text.paragraph2.normal, flex: 1, color: colors.white },
  });
