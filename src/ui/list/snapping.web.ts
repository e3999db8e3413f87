import type { ViewStyle } from 'react-native';

/** Browsers ignore `snapToInterval`. These styles make a list stop with a card `edge` points from the list's start. */
export const snapping = (edge: number): { scroll?: ViewStyle; cell?: ViewStyle } => ({
  scroll: { scrollSnapType: 'x mandatory', scrollPaddingLeft: edge } as ViewStyle,
  cell: { scrollSnapAlign: 'start' } as ViewStyle,
});

/** The same for a list that scrolls down, `edge` points below its top. */
export const snappingRows = (edge: number): ReturnType<typeof snapping> => ({
  scroll: { scrollSnapType: 'y mandatory', scrollPaddingTop: edge } as ViewStyle,
  cell: { scrollSnapAlign: 'start' } as ViewStyle,
});
