import { useHandbooksContext } from '@/api/HandbooksProvider';
import { mixWidgetStoresAndPartners } from '../mixWidgetStoresAndPartners';

export const wantedShops = 3;

/** The shops to choose from, as far as they are loaded. */
export function useShops() {
  const { partnersDynamicIcons, widgetStores } = useHandbooksContext();
  return mixWidgetStoresAndPartners({ partners: partnersDynamicIcons, widgetStores });
}
