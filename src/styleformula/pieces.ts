import type { IconName } from '@/ui/icons/Icon';
import type { Theme } from '@/ui/theme';

/** The parts of the style formula. Each has the same icon and color everywhere. */
export const pieces = {
  color: { icon: 'color', color: 'laimonFresh' },
  print: { icon: 'print', color: 'coral' },
  fabric: { icon: 'fabric', color: 'sundown' },
  shape: { icon: 'bodyShape', color: 'princessCarolyn' },
} satisfies Record<string, { icon: IconName; color: keyof Theme['colors'] }>;

export type Piece = keyof typeof pieces;
