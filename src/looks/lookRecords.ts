import type { Look } from '@/api/records';

/** The backend's state of an outfit. */
export const RequestStatuses = { SUCCESS: 'SUCCESS', FAILED: 'FAILED', PROCESSING: 'PROCESSING' } as const;

/** The picture for cards and the outfit's page: the third size, or else the first one that has an address. */
export function previewOf({ preview }: Look): string | undefined {
  const sizes = preview?.slices_info ?? [];
  return sizes[2]?.url || sizes.find(({ url }) => url)?.url;
}
