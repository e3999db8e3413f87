import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Needed in browsers only: phones move the focus themselves when the focused element is gone. */
export function useFocusOnTurn(_page: RefObject<View | null>, _isCurrent: boolean) {}
