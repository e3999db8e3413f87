import type { ViewStyle } from 'react-native';

/** The style of the pages next to the current one. They keep their layout: phones load only pictures that have one. */
export const besideWindow: ViewStyle = {};
