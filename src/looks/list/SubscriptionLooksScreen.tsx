import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { counted, strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDayOnFocus } from '@/telemetry/pushTags';
import { Icon } from '@/ui/icons/Icon';
import { NavBar } from '@/ui/NavBar';
import { PageEnd } from '@/ui/PageScroll';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { LooksFlatList } from '../LooksFlatList';
import type { SubscriptionLooksParams } from '../screens';
import { useFetchLooks } from '../useFetchLooks';
import { ActiveFiltersBar } from './ActiveFiltersBar';
import { FilterBar } from './FilterBar';

/** All outfits of the user, filtered by what they are made from and by occasion. */
export default function SubscriptionLooksScreen({ route }: ScreenProps<SubscriptionLooksParams | undefined>) {
  const {
    fromScreen,
    filtersBarDisabled,
    hideFilters,
    looksFilters = {},
    onlyLiked,
    getLooks,
    ...given
  } = route.params ?? {};
  const styles = useStyles(pageStyles);
  const { top } = useSafeAreaInsets();
  const { navigate } = useTypedNavigation();
  const [filter, setFilter] = useState(given.filter);
  const [occasions, setOccasions] = useState<readonly number[]>(
    looksFilters.look_style_ids ??
      given.forceFiltersToPass?.slice(0, 1).map(({ look_style_id }) => look_style_id) ??
      [],
  );
  const query = { look_filter: filter ?? LooksFilters.ALL, ...looksFilters, look_style_ids: [...occasions] };
  const list = useFetchLooks(query, false, getLooks);
  const showsCount = looksFilters.look_filter === LooksFilters.GET_INSPIRED_WARDROBE;

  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitsView, { fromScreen }), [fromScreen]);
  useSendTagOncePerDayOnFocus(onlyLiked ? undefined : tagOf(given.filter));

  function choose(next: LooksFilters) {
    if (next === filter) return;
    setFilter(next);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitsFilter + next);
  }
  function chooseOccasions(ids: readonly number[]) {
    setOccasions(ids);
    if (ids.length) KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitsFiltersClickOccasion, { filterControl: ids });
  }
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <NavBar title={strings.myOutfitsHeader}>
        {showsCount ? null : (
          <JitterTouchableOpacity
            aria-label={strings.subscriptionLooksFilter_Title}
            onPress={() =>
              navigate(ScreenNames.outfitsFilters, { query, chosen: occasions, onChoose: chooseOccasions })
            }
            style={styles.button}
          >
            <Icon name="filter" size={22} />
          </JitterTouchableOpacity>
        )}
      </NavBar>
      {!hideFilters && !onlyLiked && (
        <FilterBar filterState={filter} handleFilterPress={choose} disabled={filtersBarDisabled} />
      )}
      {showsCount ? (
        list.looks.data.length > 0 && (
          <Text style={styles.count}>{counted(list.looks.totalCount, strings.outfit, strings.outfits)}</Text>
        )
      ) : (
        <ActiveFiltersBar chosen={occasions} onChoose={chooseOccasions} />
      )}
      <LooksFlatList key={JSON.stringify([filter, occasions])} list={list} footer={<PageEnd />} />
    </View>
  );
}

function tagOf(filter?: LooksFilters) {
  if (filter === LooksFilters.ALL) return OneSignalTags.lastOpenSubscriptionLooks;
  const ofCloset: (LooksFilters | undefined)[] = [
    LooksFilters.WARDROBE,
    LooksFilters.WARDROBE_V2,
    LooksFilters.WARDROBE_ONLY,
  ];
  return ofCloset.includes(filter) ? OneSignalTags.lastOpenWardrobeLooks : undefined;
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    button: { width: 44, height: 44, marginRight: spacing.extraSmall, alignItems: 'center', justifyContent: 'center' },
    count: { ...text.paragraph1.normal, marginHorizontal: spacing.medium, marginBottom: spacing.small },
  });
