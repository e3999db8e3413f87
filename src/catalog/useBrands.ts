import { useGetJSONWithStorage } from '@/api/useGetJSONWithStorage';
import { inShape } from '@/general/inShape';

export type Brand = { brand_id: number; title: string; is_visible: boolean };

const path = '/handbooks/brands?with_visibility=true&visible_only=true';
const hour = 3_600_000;

/** The brands of all shops, thousands of them. Empty until they have been loaded once. */
export function useBrands(): { brands: Brand[] } {
  const brands = useGetJSONWithStorage<Brand[]>(path, hour, true);
  return { brands: inShape(brands, none).filter(({ title }) => title) };
}

const none: Brand[] = [];
