import type { Theme } from '@/ui/theme';

/** Lifts the white card of an outfit off the page. */
export const cardShadow = ({ colors }: Theme) => ({
  shadowColor: colors.gray1,
  shadowOpacity: 1,
  shadowRadius: 6,
  shadowOffset: { width: 2, height: 2 },
  elevation: 4,
});
