import type { LooksQuery } from '@/api/looksAPI';
import type { Look } from '@/api/records';

/** How far the backend is with an outfit. */
export const RequestStatuses = { SUCCESS: 'SUCCESS', FAILED: 'FAILED', PROCESSING: 'PROCESSING' } as const;

/** The address of the picture that cards and the outfit's page show: the third size, else the first that has one. */
export function previewOf({ preview }: Look): string | undefined {
  const sizes = preview?.slices_info ?? [];
  return sizes[2]?.url || sizes.find(({ url }) => url)?.url;
}

/**
 * Under which name the phone keeps a list: its look filter. A list that shows only a part of what its filter gives is
 * not kept, or it would stand in for the whole.
 */
export function keptListOf({ look_filter = 'default' as never, ...query }: LooksQuery): string | undefined {
  const { limit, offset, successful_only, looks_per_look_style, ...narrowing } = query;
  const isNarrowed = Object.values(narrowing).some((value) => (Array.isArray(value) ? value.length > 0 : value));
  return isNarrowed ? undefined : look_filter;
}
