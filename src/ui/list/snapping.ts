import type { ViewStyle } from 'react-native';

/** Phones stop a list at its cards by `snapToInterval` alone, without styles. */
export const snapping = (_edge: number): { scroll?: ViewStyle; cell?: ViewStyle } => ({});

/** The same for a list that scrolls down, `edge` points below its top. */
export const snappingRows = snapping;
