import { StyleSheet } from 'react-native';
import type { Theme } from '@/ui/theme';

/** Of the slides that answer the user with a headline and a sentence. */
export const summaryStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { alignItems: 'center', gap: spacing.large, width: '100%' },
    headline: { ...text.header2.normal, textAlign: 'center' },
    words: { ...text.header4.normal, fontWeight: '400', lineHeight: 24, textAlign: 'center' },
    bold: { fontWeight: '600' },
  });
