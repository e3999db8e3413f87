import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

/** Around buttons that belong to a text field: a press on them leaves the field its focus. On phones it always does. */
export const KeepFocus: ComponentType<ViewProps> = View;
