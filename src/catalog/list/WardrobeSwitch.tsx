import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { showDialog } from '@/device/dialog';
import { useDelayed } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import { useStyleFormulaContext } from '@/styleformula/useStyleFormulaContext';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { useWardrobeStat } from '@/wardrobe/stat';
import { IconSwitch } from './IconSwitch';

/** Limits the catalog to items that go with the user's own garments. Users without garments are asked to add some. */
export function WardrobeSwitch() {
  const { styleFilters, setStyleFormulaFilters, ...closet } = useStyleFormulaContext();
  const { statData, allItemsCount } = useWardrobeStat();
  // the counts may still be loading
  const isWardrobeEmpty = closet.isWardrobeEmpty && statData !== undefined && allItemsCount === 0;
  const [isAsking, setIsAsking] = useState(false);
  const [isBlocked, setIsBlocked] = useState(false);
  const unblockSoon = useDelayed(() => setIsBlocked(false), 1000);
  useFocusEffect(useCallback(() => setIsAsking(false), []));

  function change(wardrobe: boolean) {
    setIsBlocked(true);
    unblockSoon();
    KivAnalytics.sendEvent(
      wardrobe ? AnalyticsEventsEnum.catalogWardrobeSwitchOn : AnalyticsEventsEnum.catalogWardrobeSwitchOff,
    );
    if (wardrobe && isWardrobeEmpty) askForGarments();
    else void setStyleFormulaFilters({ wardrobe });
  }

  function askForGarments() {
    setIsAsking(true);
    const openCloset = () => navigateByName(ScreenNames.Root, { screen: TabsEnum.wardobeTab });
    showDialog('', strings.filters_emptyWardrobeNotification, [
      { text: strings.filters_cancel, style: 'destructive', onPress: () => setIsAsking(false) },
      { text: strings.filters_continue, onPress: openCloset },
    ]);
  }

  return (
    <IconSwitch
      icon="wardrobe"
      label={strings.tab_4}
      isOn={styleFilters.wardrobe || isAsking}
      isPale={isWardrobeEmpty}
      disabled={isBlocked}
      onChange={change}
    />
  );
}
