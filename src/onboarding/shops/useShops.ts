import { useHandbooksContext } from '@/api/HandbooksProvider';
import { mixWidgetStoresAndPartners } from '../mixWidgetStoresAndPartners';

export const wantedShops = 3;

/** The shops to choose from, as far as they have come. */
export function useShops() {
  const { partnersDynamicIcons, widgetStores } = useHandbooksContext();
  return mixWidgetStoresAndPartners({ partners: partnersDynamicIcons, widgetStores });
}
