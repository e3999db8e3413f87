import type { Look } from '@/api/records';

/** How far the backend is with an outfit. */
export const RequestStatuses = { SUCCESS: 'SUCCESS', FAILED: 'FAILED', PROCESSING: 'PROCESSING' } as const;

/** The address of the picture that cards and the outfit's page show: the third size, else the first that has one. */
export function previewOf({ preview }: Look): string | undefined {
  const sizes = preview?.slices_info ?? [];
  return sizes[2]?.url || sizes.find(({ url }) => url)?.url;
}
