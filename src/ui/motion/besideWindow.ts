import type { ViewStyle } from 'react-native';

/** How the pages next to the current one wait. Phones load only the pictures of what is laid out, even out of sight. */
export const besideWindow: ViewStyle = {};
