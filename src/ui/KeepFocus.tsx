import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * Goes around buttons that belong to a text field: pressing them leaves the focus in the field. On phones it always
 * stays.
 */
export const KeepFocus: ComponentType<ViewProps> = View;
