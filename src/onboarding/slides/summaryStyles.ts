import { StyleSheet } from 'react-native';
import { moderateScale } from '@/ui/scale';
import type { Theme } from '@/ui/theme';

/** Of the slides that tell something: a picture, a heading and a sentence. */
export const summaryStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { justifyContent: 'center', gap: spacing.medium, paddingBottom: spacing.medium },
    words: { ...text.header4.normal, fontWeight: '400', lineHeight: 24, textAlign: 'center', color: colors.gray3 },
    bold: { fontWeight: '600', color: colors.black1 },
    accent: { fontSize: moderateScale(20), lineHeight: moderateScale(27), color: colors.carnation },
  });
