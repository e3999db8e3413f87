import { useMemo } from 'react';
import { useBrands } from '@/catalog/useBrands';

/** The brands that a garment can be given, by title. */
export function useVisibleBrands() {
  const { brands } = useBrands();
  return useMemo(() => {
    const visible = brands.filter(({ is_visible }) => is_visible);
    return {
      brands: visible
        .map(({ brand_id, title }) => ({ id: String(brand_id), title }))
        .sort((one, other) => (one.title < other.title ? -1 : 1)),
      titleOf: (id: number | undefined) => visible.find(({ brand_id }) => brand_id === id)?.title ?? '',
    };
  }, [brands]);
}
