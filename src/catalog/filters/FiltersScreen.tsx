import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ClearButton } from '../parts/ClearButton';
import { useBrands } from '../useBrands';
import { useMainFiltersControlsContext } from '../useMainFiltersControlsContext';
import { FilterWithChosenOptions } from './FilterWithChosenOptions';
import { Preferences } from './Preferences';
import { useFilterAndControl } from './useFilterAndControl';

/** The catalog's filters. Changes take effect once they are applied. */
export default function FiltersScreen() {
  const styles = useStyles(pageStyles);
  const { navigate, goBack } = useTypedNavigation();
  const { partners } = useHandbooksContext();
  const { brands } = useBrands();
  const { allControls, setAllControls } = useMainFiltersControlsContext();
  const { partnersControl, brandsControl } = allControls;
  const { setAllFiltersToControls, setAllControlsToFilters } = useFilterAndControl();
  const start = useEffectEvent(setAllFiltersToControls);
  useEffect(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.catalogFiltersView);
    start();
  }, []);

  function apply() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CatalogFiltersSave);
    setAllControlsToFilters();
    goBack();
  }
  return (
    <SafeAreaView style={styles.page}>
      <NavBar
        customLeftComponent={
          <View style={styles.left}>
            <DarkCloseButton size={24} onPress={goBack} />
            <Text role="heading" style={styles.title}>
              {strings.filtersScreen_title}
            </Text>
          </View>
        }
      >
        <ClearButton
          text={strings.filtersScreen_clearAll}
          disabled={partnersControl.size + brandsControl.size === 0}
          onPress={() => setAllControls({ partnersControl: new Set(), brandsControl: new Set() })}
        />
      </NavBar>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.heading}>
          {strings.filterBy}
        </Text>
        <FilterWithChosenOptions
          filterName={strings.stores}
          filtersData={partners.map(({ partner_id, title }) => ({ id: partner_id, title }))}
          chosenFiltersIds={partnersControl}
          onPress={() => navigate(ScreenNames.partnersFilter)}
        />
        <FilterWithChosenOptions
          filterName={strings.brands}
          filtersData={brands.map(({ brand_id, title }) => ({ id: brand_id, title }))}
          chosenFiltersIds={brandsControl}
          onPress={() => navigate(ScreenNames.brandsFilter)}
        />
        <Preferences />
      </ScrollView>
      <LargeButton text={strings.apply} onPress={apply} style={styles.button} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    left: { flexDirection: 'row', alignItems: 'center', marginLeft: spacing.extraSmall },
    title: text.header2.normal,
    content: { padding: spacing.mediumPlus, paddingBottom: spacing.large },
    heading: { ...text.header3.normal, marginTop: spacing.small },
    button: { width: '90%', alignSelf: 'center', marginVertical: spacing.medium },
  });
