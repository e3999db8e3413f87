import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Theme } from './theme';
import { useStyles } from './useStyles';

/** Holds a page's button at its lower end; content that scrolls behind it fades out. Adds the lower inset itself. */
export function FadingFooter({ children }: { children: ReactNode }) {
  const styles = useStyles(footerStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={['#FFFFFF00', '#FFFFFF']}
      locations={[0, 0.3]}
      style={[styles.band, { paddingBottom: styles.band.paddingHorizontal + bottom }]}
    >
      {children}
    </LinearGradient>
  );
}

/** The space that a page must leave free below its content. */
export const fadingFooterHeight = 120;

const footerStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    band: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      paddingTop: spacing.large,
      paddingHorizontal: spacing.medium,
      pointerEvents: 'box-none',
    },
  });
