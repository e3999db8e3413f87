import { View } from 'react-native';

/** Around buttons that belong to a text field: a press on them leaves the field its focus. On phones it always does. */
export const KeepFocus = View;
