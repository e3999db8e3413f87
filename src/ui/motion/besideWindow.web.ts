import type { ViewStyle } from 'react-native';

/** Keeps the Tab key out of the pages next to the current one. Browsers load their pictures all the same. */
export const besideWindow: ViewStyle = { display: 'none' };
