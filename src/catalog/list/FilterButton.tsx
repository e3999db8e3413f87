import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { touchSlop } from '@/ui/touchSlop';
import { useStyles } from '@/ui/useStyles';
import { isSet } from '../parts/kinds';
import { useCatalogContext } from '../useCatalogContext';

/** Opens the catalog's filters. A dot shows that some are set; the style formula counts, too. */
export function FilterButton() {
  const styles = useStyles(buttonStyles);
  const { navigate } = useTypedNavigation();
  const { gender: _always, ...chosen } = useCatalogContext().allFilters;
  function open() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CatalogFilters);
    navigate(ScreenNames.catalogFilters);
  }
  return (
    <Touchable aria-label={strings.filtersScreen_title} hitSlop={touchSlop(32)} onPress={open} style={styles.button}>
      <Icon name="filter" />
      {Object.values(chosen).some(isSet) && <View testID="filtered" style={styles.mark} />}
    </Touchable>
  );
}

const buttonStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
    mark: {
      position: 'absolute',
      top: 2,
      right: 2,
      width: 10,
      height: 10,
      borderRadius: 5,
      borderWidth: 1.5,
      borderColor: colors.white,
      backgroundColor: colors.carnation,
    },
  });
