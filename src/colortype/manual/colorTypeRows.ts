import type { ColorType, StaticResources } from '@/api/handbooks';
import { briefPalette } from '../colorTypes';

/** A color type to choose. Its `palette` has colors as "#RRGGBB". */
export type Row = { id: number; title: string; palette: string[] };

const seasons = ['summer', 'spring', 'winter', 'autumn'];
/** The position of a type's season, from its key, like "soft summer". Types without a season come last. */
const rankOf = (key: string) => seasons.indexOf(key.split(' ')[1]) + 1 || seasons.length + 1;

/** Sorted by season; within a season, in the backend's order. */
export const colorTypeRows = (listed: StaticResources['color_types']['female'], colorTypes: ColorType[]): Row[] =>
  Object.entries(listed)
    .sort(([one], [other]) => rankOf(one) - rankOf(other))
    .map(([, { color_type_id }]) => {
      const type = colorTypes.find((each) => each.color_type_id === color_type_id);
      return { id: color_type_id, title: type?.title ?? '', palette: briefPalette(type) };
    });
