import type { FlashListProps } from '@shopify/flash-list';

/** Screen readers on phones go by what can be seen. */
export const CellInOrder: FlashListProps<unknown>['CellRendererComponent'] = undefined;
