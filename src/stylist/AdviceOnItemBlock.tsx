import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { readShots } from '@/api/garmentRecords';
import type { Shot } from '@/api/records';
import { useGetQuery } from '@/api/useGetQuery';
import { CreationFlow } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { subscribeToClothesMatchUpdate } from '@/state/events';
import { useExperiments } from '@/state/experiments';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { Loader } from '@/ui/Loader';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { useSyncedShots } from '@/wardrobe/shots';
import { AdviceBanner } from './itemCheck/AdviceBanner';
import { HorizontalShotsList } from './itemCheck/HorizontalShotsList';
import { useInStoreShoppingPress } from './useInStoreShoppingPress';

/** The garments that the user has had checked, and a button to check another one. */
export function AdviceOnItemBlock() {
  const styles = useStyles(blockStyles);
  const { isVariantA, isVariantB } = useExperiments().mainScreenChangedBanners;
  const checkItem = useInStoreShoppingPress();
  const { shots, isFetching } = useCheckedShots();
  if (shots.length === 0) {
    return (
      <View style={styles.panel}>
        {isFetching ? <Loader size="large" style={styles.loader} /> : <AdviceBanner onPress={checkItem} />}
      </View>
    );
  }
  return (
    <CarouselWrapper
      headerText={isVariantA || isVariantB ? strings.adviceOnItem_titleV2 : strings.checkIfItemIsAMatch}
      headerTextStyle={styles.title}
      hideActionButton
    >
      {isFetching ? (
        <Loader size="large" style={styles.loader} />
      ) : (
        <HorizontalShotsList shots={shots} onCheckPress={checkItem} />
      )}
    </CarouselWrapper>
  );
}

const address = `user_clothing_items/?offset=0&limit=20&creation_flows=${CreationFlow.matchCheck}`;
const read = (body: unknown) => readShots((body as { items?: unknown } | null)?.items);
const none: Shot[] = [];

/** The newest checked garments, judged by the user's current types. */
function useCheckedShots() {
  const { archetype_id, color_type_id } = useAccountContext();
  const { data = none, isFetching, refresh } = useGetQuery(address, { cacheKey: 'adviceOnItemCache', read });
  const shots = useSyncedShots(data);
  useEffect(() => {
    const subscription = subscribeToClothesMatchUpdate(() => void refresh());
    return () => subscription.unsubscribe();
  }, [refresh]);

  const types = [archetype_id, color_type_id].join();
  const judgedBy = useRef(types);
  const judgeAnew = useEffectEvent(() => {
    if (judgedBy.current === types) return;
    judgedBy.current = types;
    void refresh();
  });
  useEffect(() => judgeAnew(), [types]);
  return { shots, isFetching };
}

/** The height of the block's content, so that nothing moves when it has loaded. */
const height = 284;

const blockStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    loader: { height },
    panel: {
      minHeight: height + 2 * spacing.medium,
      justifyContent: 'center',
      marginHorizontal: spacing.medium,
      marginBottom: spacing.large,
      padding: spacing.medium,
      borderRadius: 20,
      backgroundColor: colors.gray25,
    },
    title: { ...textSize(24, 29), fontWeight: '600' },
  });
