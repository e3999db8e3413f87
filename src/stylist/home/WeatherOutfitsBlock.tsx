import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { OutfitsBlock } from '@/looks/OutfitsBlock';
import { OutfitBlockType } from '@/looks/OutfitsBlockList';
import { OutfitsHeader } from '@/looks/OutfitsHeader';
import { LooksFilters } from '@/state/enums';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { refreshStat, useWardrobeStat } from '@/wardrobe/stat';
import { AddItemsBanner, addItemsBannerHeight } from './AddItemsBanner';
import { TodayTomorrowWeatherButtons } from './TodayTomorrowWeatherButtons';
import { useCountReturns } from './useCountReturns';

const ofOwnClothes = { look_filter: LooksFilters.GET_INSPIRED_WARDROBE };

/** Today's outfits with the user's own clothes, and the weather. Users with an empty closet are invited to fill it. */
export function WeatherOutfitsBlock() {
  const styles = useStyles(blockStyles);
  const { accuracy } = useAccountContext();
  const { statData, isStatDataFetching, itemStatCount } = useWardrobeStat();
  const [isCounted, setIsCounted] = useState(false); // true after a failure, too: the request is repeated later
  if (!isStatDataFetching && !isCounted) setIsCounted(true);
  const returns = useCountReturns();
  useEffect(() => {
    if (returns > 0) void refreshStat();
  }, [returns]);

  const hasClothes = itemStatCount > 0;
  if (hasClothes && !accuracy.personal_style) {
    return <TodayTomorrowWeatherButtons style={[styles.weather, styles.alone]} />; // there are no outfits yet
  }
  return (
    <View style={styles.block}>
      <OutfitsHeader
        title={strings.myOutfitsHeader}
        looksFilters={ofOwnClothes}
        navParams={{ hideFilters: true }}
        hideActionButton={!hasClothes}
      />
      <TodayTomorrowWeatherButtons style={styles.weather} />
      {hasClothes ? (
        <OutfitsBlock lookFilters={ofOwnClothes} type={OutfitBlockType.service} withStorage={false} refresh={returns} />
      ) : !statData && !isCounted ? (
        <View style={styles.unknown} />
      ) : (
        <AddItemsBanner />
      )}
    </View>
  );
}

const blockStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    block: { marginBottom: spacing.large },
    weather: { marginLeft: spacing.medium },
    alone: { marginTop: -spacing.small, marginBottom: spacing.small },
    unknown: {
      height: addItemsBannerHeight - spacing.extraSmall,
      marginTop: spacing.extraSmall,
      marginHorizontal: spacing.medium,
      borderRadius: 20,
      backgroundColor: colors.gray25,
    },
  });
