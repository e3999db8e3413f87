import { navigationRef, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';

/** Returns a function that closes the filter screens, back to the catalog that opened them. */
export function useBackToCatalog() {
  const { pop, popToTop } = useTypedNavigation();
  return () => {
    const routes = navigationRef.getState()?.routes ?? [];
    const catalog = routes.findLastIndex(({ name }) => name === ScreenNames.newCatalogInit);
    if (catalog < 0) popToTop();
    else pop(routes.length - 1 - catalog);
  };
}
