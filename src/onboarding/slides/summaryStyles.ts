import { StyleSheet } from 'react-native';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';

/** Styles of the slides that tell something: a picture, a heading and a sentence. */
export const summaryStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { justifyContent: 'center', gap: spacing.medium, paddingBottom: spacing.medium },
    words: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 24), textAlign: 'center', color: colors.gray3 },
    bold: { fontWeight: '600', color: colors.black1 },
    accent: { ...textSize(20, 27), color: colors.carnation },
  });
