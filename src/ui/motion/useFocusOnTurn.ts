import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones look for the focus themselves when what had it is gone. */
export function useFocusOnTurn(_page: RefObject<View | null>, _isCurrent: boolean) {}
