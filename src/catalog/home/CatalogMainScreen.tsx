import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { onBack as onPhoneBack } from '@/device/back';
import { clearPictureMemory } from '@/device/pictureMemory';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { useExperiments } from '@/state/experiments';
import { CatalogV3 } from '../grid/CatalogV3';
import type { CatalogListParams } from '../screens';
import { CatalogInitScreen } from './CatalogInitScreen';
import { CatalogV4 } from './CatalogV4';

/** The catalog's first screen, in the form that the user's experiments ask for. */
export default function CatalogMainScreen({ route }: ScreenProps<CatalogListParams | undefined>) {
  const { catalogType = CatalogType.basic, filtersForExactCatalogType, title } = route.params ?? {};
  const { catalogV3, catalogV4 } = useExperiments();
  const [isPersonalShop, setIsPersonalShop] = useState(false);
  const { navigate, goBack } = useTypedNavigation();
  const list = { catalogType, filtersForExactCatalogType };
  /** Undefined on the tab's first screen: there is nothing to go back to. */
  const onBack = route.name === ScreenNames.newCatalogInit ? goBack : undefined;
  const leavePersonalShop = useCallback(() => {
    clearPictureMemory();
    setIsPersonalShop(false);
    return true; // handled: the phone does nothing more
  }, []);
  useFocusEffect(
    useCallback(
      () => (isPersonalShop ? onPhoneBack(leavePersonalShop) : undefined),
      [isPersonalShop, leavePersonalShop],
    ),
  );

  if (catalogV4.value && !isPersonalShop && catalogType !== CatalogType.lookItemReplace) {
    return (
      <CatalogV4
        onBack={onBack}
        onPersonalShopBannerPress={() => setIsPersonalShop(true)}
        onLiveCatalogsBannerPress={() =>
          navigate(ScreenNames.webWidgetOnlineShops, { hideStylistTip: true, title: strings.shopYourFormula_title })
        }
      />
    );
  }
  if (isPersonalShop) return <CatalogV3 {...list} onBack={leavePersonalShop} />;
  if (catalogV3.value) return <CatalogV3 {...list} onBack={onBack} />;
  return <CatalogInitScreen {...list} route={route} title={title} onBack={onBack} />;
}
