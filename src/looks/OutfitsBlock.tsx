import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { useAppStartCall, useAppStartResponse } from '@/api/appStart';
import type { LooksQuery } from '@/api/looksAPI';
import { checkIsToday } from '@/general/time';
import { useDelayed } from '@/general/timers';
import { saveLastGeneration } from '@/state/actions';
import { LooksFilters } from '@/state/enums';
import {
  subscribeToLooksUpdate,
  subscribeToWardrobeCatalogLooksUpdate,
  subscribeToWardrobeLooksUpdate,
  subscribeToWardrobeLooksUpdateImmediately,
} from '@/state/events';
import { useStore } from '@/state/hooks';
import { WardrobePlaceholder } from '@/wardrobe/WardrobePlaceholder';
import { type OutfitBlockType, OutfitsBlockList } from './OutfitsBlockList';
import { useCheckIfLooksFetchDateMatchGenDate } from './useCheckIfLooksFetchDateMatchGenDate';
import { type GetLooks, useFetchLooks } from './useFetchLooks';

interface Props {
  /** Which outfits to show. By default all of the user's. */
  lookFilters?: Omit<LooksQuery, 'limit' | 'offset'>;
  limit?: number;
  type?: OutfitBlockType;
  /** Shows the outfits stored on the phone until new ones have loaded. */
  withStorage?: boolean;
  /** Ignores changes that are made elsewhere in the app. */
  disableSideUpdates?: boolean;
  getLooks?: GetLooks;
  eventPrefix?: string;
  /** Called with the number of all outfits, and again once the last of the new ones is made. */
  onCountChange?: (count: number) => void;
  /** The row reloads when this value changes. */
  refresh?: unknown;
  interactable?: boolean;
  /** Begins the row with a card that adds a garment. */
  withPlaceholder?: boolean;
  /** Shown when there are no outfits. */
  empty?: ReactNode;
}

/**
 * The row of up to five outfits that many screens show. It reloads each day, and whenever what the outfits depend on
 * changes.
 */
export function OutfitsBlock({ lookFilters = {}, limit = 10, withStorage = true, onCountChange, ...props }: Props) {
  const { accuracy } = useAccountContext();
  const filter = lookFilters.look_filter ?? LooksFilters.ALL;
  const isShown = accuracy?.personal_style || filter === LooksFilters.WARDROBE || lookFilters.image_id;
  const query = { look_filter: filter, successful_only: false, ...lookFilters, limit, withStorage };
  const list = useFetchLooks(query, !isShown, props.getLooks);
  useReloads(filter, list, props);

  const { totalCount } = list.looks;
  const tellCount = useEffectEvent(() => onCountChange?.(totalCount));
  useEffect(() => {
    if (totalCount) tellCount();
  }, [totalCount, list.isProcessing]);

  const row = useRef<ScrollView>(null);
  const countOfNew = lookFilters.is_liked ? 0 : totalCount; // users who unlike an outfit stay where they are in the row
  useEffect(() => row.current?.scrollTo({ x: 0 }), [countOfNew]);

  if (!isShown) return null;
  return (
    <OutfitsBlockList
      ref={row}
      looks={list.looks.data}
      state={list.state}
      fetchAdditionalLooks={list.fetchAdditionalLooks}
      type={props.type}
      amountOfElementShown={5}
      onlyLiked={lookFilters.is_liked}
      eventPrefix={props.eventPrefix}
      interactable={props.interactable}
      withPlaceholder={props.withPlaceholder}
      hideShareButton
      empty={props.empty ?? (filter === LooksFilters.WARDROBE && <WardrobePlaceholder type="myOutfits" />)}
    />
  );
}

type List = ReturnType<typeof useFetchLooks>;
/** Milliseconds that the backend needs until it begins to make new outfits. */
const restMs = 5000;
const reloadingAtOnce: string[] = [LooksFilters.GET_INSPIRED_WARDROBE, LooksFilters.WARDROBE_ONLY];
const ofWardrobe: string[] = [LooksFilters.WARDROBE, LooksFilters.WARDROBE_V2, ...reloadingAtOnce];

function useReloads(filter: string, list: List, { refresh, disableSideUpdates = false }: Props) {
  const isFresh = useCheckIfLooksFetchDateMatchGenDate(filter);
  const appStart = useAppStartResponse();
  const callAppStart = useAppStartCall();
  const store = useStore();
  const isOfOnboarding = filter === LooksFilters.WARDROBE_CATALOG_V2;

  const isFirstTime = useRef(true); // the list has just begun to load by itself
  const reloadQuietly = useEffectEvent(() => {
    if (!isFirstTime.current) void list.fetchLooks({ isSilent: true });
  });
  useEffect(() => reloadQuietly(), [refresh, appStart]);

  const reloadIfOld = useEffectEvent(() => {
    const refreshedAt = store.getState().lastGeneration.lastGeneration?.[filter];
    if (isFresh && checkIsToday(refreshedAt)) return;
    if (!isFirstTime.current && !isOfOnboarding) void list.fetchLooks();
    store.dispatch(saveLastGeneration({ lastGeneration: { [filter]: Date.now() } }));
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) reloadIfOld();
    isFirstTime.current = false;
  }, [isFocused]);

  const reloadSoon = useDelayed(async () => {
    if (isOfOnboarding) await callAppStart();
    void list.fetchLooks();
  }, restMs);
  const expect = useEffectEvent(() => {
    list.setIsLoading(true);
    reloadSoon();
  });
  const reloadNow = useEffectEvent(() => void list.fetchLooks());
  useEffect(() => {
    if (disableSideUpdates) return;
    const subscriptions = [
      !isOfOnboarding && subscribeToLooksUpdate(() => expect()),
      isOfOnboarding && subscribeToWardrobeCatalogLooksUpdate(() => expect()),
      ofWardrobe.includes(filter) && subscribeToWardrobeLooksUpdate(() => expect()),
      reloadingAtOnce.includes(filter) && subscribeToWardrobeLooksUpdateImmediately(() => reloadNow()),
    ];
    return () => subscriptions.forEach((subscription) => subscription && subscription.unsubscribe());
  }, [filter, disableSideUpdates, isOfOnboarding]);
}
