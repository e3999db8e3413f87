import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import type { ProfileFilters } from '@/api/account';
import { strings, type TextKey } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import type { IProfileFiltersEnum } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { ProfileParams } from '../screens';
import { Choices } from './Choices';
import { SeasonFilter } from './SeasonFilter';
import { useSaveFilter } from './useSaveFilter';

const titles: Record<IProfileFiltersEnum, TextKey> = {
  price_tier_group_id: 'profileFiltersScreen_brandsTitle',
  plus_size: 'profileFiltersScreen_sizeTitle',
  age_group_id: 'profileFiltersScreen_ageTitle',
  look_style_ids: 'profileFiltersScreen_lifeStyleTitle',
  excluded_subcategory_ids: 'profileFiltersScreen_excludeTitle',
  season: 'profileFiltersScreen_seasonTitle',
};

/** Changes one of the profile's filters, by which outfits and clothes are picked for the user. */
export default function ProfileFilterScreen({ route }: ScreenProps<ProfileParams['profileFilter']>) {
  const { filter, analyticsEvent } = route.params;
  const { goBack } = useTypedNavigation();
  const { filters } = useAccountContext();
  const [chosen, setChosen] = useState<Partial<ProfileFilters>>({ [filter]: filters[filter] });
  const [isSaving, setIsSaving] = useState(false);
  const saveFilter = useSaveFilter();
  const styles = useStyles(pageStyles);
  const title = strings[titles[filter]];
  const isMissing = filter === 'look_style_ids' && chosen.look_style_ids?.length === 0;

  function choose(change: Partial<ProfileFilters>) {
    if (!isSaving) setChosen(change); // the page closes once it is saved: another choice would be lost
  }
  async function save() {
    setIsSaving(true);
    const isSaved = await saveFilter(chosen, title);
    setIsSaving(false);
    if (!isSaved) return;
    if (analyticsEvent) KivAnalytics.sendEvent(AnalyticsEventsEnum.OutfitSuggestionProfileFiltersSet, chosen);
    goBack();
  }

  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={title} />
      <View style={styles.choices}>
        {filter === 'season' ? (
          <SeasonFilter currentValue={chosen.season} setSeason={(season) => choose({ season })} />
        ) : (
          <Choices filter={filter} chosen={chosen[filter]} onChange={(value) => choose({ [filter]: value })} />
        )}
      </View>
      <LargeButton
        text={strings.save}
        disabled={isMissing || isSaving}
        isLoading={isSaving}
        onPress={save}
        style={styles.button}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.grayish },
    choices: { flex: 1 },
    button: { margin: spacing.medium },
  });
