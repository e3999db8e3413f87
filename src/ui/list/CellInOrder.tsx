import type { FlashListProps } from '@shopify/flash-list';

/** Needed in browsers only: screen readers on phones follow what can be seen. */
export const CellInOrder: FlashListProps<unknown>['CellRendererComponent'] = undefined;
