import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { spacing } from '@/ui/theme';

/** The frame of most slides: it centers the content and keeps it off the window's edges. */
export function SlideWrap({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.frame, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    alignItems: 'center',
    marginTop: spacing.large,
    marginHorizontal: spacing.medium,
    overflow: 'hidden',
  },
});
