import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, navigateByName, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDay } from '@/telemetry/pushTags';

/**
 * Opens the catalog's make-up: all of it, or the one kind whose name, in lower case and without spaces, is `filter`.
 */
export function useCosmetics(isFromLink = false) {
  const { clothingSubcategories } = useHandbooksContext();
  const navigation = useTypedNavigation();
  const sendTag = useSendTagOncePerDay(OneSignalTags.lastOpenMakeUp);

  function handleAllCosmeticsOpen({ filter }: { filter?: string } = {}) {
    const isWanted = (name: string) =>
      filter === undefined ? makeup.includes(name) : name.replaceAll(' ', '').toLowerCase() === filter;
    const subcategories = clothingSubcategories.filter(({ name }) => isWanted(name));
    const open = isFromLink ? navigateByName : navigation.push;

    KivAnalytics.sendEvent(AnalyticsEventsEnum.makeupViewAll, {
      fromScreen: isFromLink ? 'linking' : getCurrentRoute(navigation)?.name,
    });
    sendTag();
    open(ScreenNames.newCatalogFlatList, {
      title: strings.makeup,
      filtersForExactCatalogType: {
        clothing_subcategory_ids: subcategories.map(({ clothing_subcategory_id }) => clothing_subcategory_id),
      },
      catalogType: CatalogType.cosmeticsByColortype,
    });
  }
  return { handleAllCosmeticsOpen };
}

const makeup = ['makeup eyes', 'skincare', 'makeup face', 'makeup lips', 'makeup others'];
