import type { ViewStyle } from 'react-native';

/** Out of the reach of the Tab key. Browsers load the pictures all the same. */
export const besideWindow: ViewStyle = { display: 'none' };
