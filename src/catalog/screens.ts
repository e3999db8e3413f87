import type { CatalogFilters } from '@/api/catalogAPI';
import type { ClothingItem } from '@/api/records';
import type { CatalogType } from '@/state/enums';

export type ClothingCardParams = {
  clothingItem: ClothingItem;
  /** Whether the user has the item in the closet, as the card that was pressed knows it, and how that card hears more. */
  inWardrobe?: boolean;
  setInWardrobe?: (inWardrobe: boolean) => void;
  catalogType?: CatalogType;
  fromScreen?: string;
  /** Stands before the names of this screen's events. */
  eventPrefix?: string;
};

export type CatalogListParams = {
  /** "CATALOG" unless given. */
  title?: string;
  /** `basic` unless given. */
  catalogType?: CatalogType;
  /** What this list shows in any case. */
  filtersForExactCatalogType?: CatalogFilters;
  /** "#RRGGBB": shown in the header in place of the favorites. */
  selectedColor?: string;
  /** Laid over the catalog's filters when the screen closes. */
  filtersToReset?: CatalogFilters;
  /** The list follows the user's style formula while the catalog's switch is on. */
  dependsOnStyleFormula?: boolean;
  fromScreen?: string;
};
