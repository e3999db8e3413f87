import { StyleSheet } from 'react-native';
import type { Theme } from '@/ui/theme';

/** Of the slides that answer the user with a heading and a sentence. */
export const summaryStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.large, width: '100%' },
    words: { ...text.header4.normal, fontWeight: '400', lineHeight: 24, textAlign: 'center' },
    bold: { fontWeight: '600' },
  });
