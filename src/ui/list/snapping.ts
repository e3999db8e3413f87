import type { ViewStyle } from 'react-native';

/** Phones stop a list at its cards by `snapToInterval` alone. */
export const snapping = (_edge: number): { scroll?: ViewStyle; cell?: ViewStyle } => ({});

/** The same for rows above one another, `edge` points below the top. */
export const snappingRows = snapping;
