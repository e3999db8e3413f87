import { StyleSheet } from 'react-native';
import type { Theme } from '@/ui/theme';

/** The box that is shown instead of a result. */
export const noVerdictStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    box: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.grayish,
    },
    text: { ...text.header4.normal, flex: 1 },
  });
