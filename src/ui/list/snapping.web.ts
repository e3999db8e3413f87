import type { ViewStyle } from 'react-native';

/** Browsers know no `snapToInterval`: their own way to stop at a card's start, `edge` points from the list's. */
export const snapping = (edge: number): { scroll?: ViewStyle; cell?: ViewStyle } => ({
  scroll: { scrollSnapType: 'x mandatory', scrollPaddingLeft: edge } as ViewStyle,
  cell: { scrollSnapAlign: 'start' } as ViewStyle,
});

/** The same for rows above one another, `edge` points below the top. */
export const snappingRows = (edge: number): ReturnType<typeof snapping> => ({
  scroll: { scrollSnapType: 'y mandatory', scrollPaddingTop: edge } as ViewStyle,
  cell: { scrollSnapAlign: 'start' } as ViewStyle,
});
