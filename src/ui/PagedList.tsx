import { FlashList, type FlashListRef, useLayoutState } from '@shopify/flash-list';
import { Fragment, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { RefreshControl, type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { closingKeyboard } from './closingKeyboard';
import { Cell } from './list/Cell';
import { CellInOrder } from './list/CellInOrder';
import { RefreshRow } from './list/RefreshRow';
import { snapping } from './list/snapping';
import { EmptyList, FailedList, LoadingList, NextPageRow } from './list/states';
import { useNextPage } from './list/useNextPage';
import { useTheme } from './UserThemeProvider';

export type PagedListRef = Pick<FlashListRef<unknown>, 'scrollToOffset' | 'scrollToIndex'>;

type Props<Item> = Omit<
  ScrollViewProps,
  'children' | 'refreshControl' | 'horizontal' | 'onScroll' | 'maintainVisibleContentPosition'
> & {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** Identifies an item. Of two items with the same key, only the first shows. */
  keyOf: (item: Item) => string | number;
  /** Whether a page is loading or has failed to load. */
  state?: 'loading' | 'ready' | 'failed';
  /** Requests the next page; after a failure, the same one again. */
  loadMore?: () => void;
  /** Reloads the list when the user pulls it down. */
  reload?: () => void;
  isReloading?: boolean;
  /**
   * Recycles cards: one that scrolls away is reused for another item, which is much quicker than a new card. Only for
   * long lists whose cards have no state, or whose state goes by the item's key.
   */
  handsCardsOn?: boolean;
  columns?: number;
  /** Scrolls sideways, and is as high as its highest item. */
  horizontal?: boolean;
  /** Space between two items side by side, and between two rows. */
  gap?: number;
  rowGap?: number;
  /** Space at both ends of a row, or of a list that runs sideways. */
  inset?: number;
  /** Stands above the items, and stays when there are none. */
  header?: ReactNode;
  footer?: ReactNode;
  /** Shown in place of the items: while the first page loads, when it has failed, and when there are no items. */
  loading?: ReactNode;
  failed?: ReactNode;
  empty?: ReactNode;
  /** Requests the next page when fewer than this many screens are left to scroll. */
  threshold?: number;
  /** Called with the number of points that the list is scrolled. */
  onOffset?: (offset: number) => void;
  ref?: Ref<PagedListRef>;
};

/**
 * Every long list of the app. It renders only what can be seen, and loads the next page by itself.
 *
 *     const garments = usePagedList(loadGarments);
 *     <PagedList {...garments} keyOf={({ image_id }) => image_id} renderItem={(item) => <Card item={item} />} />
 */
export function PagedList<Item>({
  items,
  renderItem,
  keyOf,
  state = 'ready',
  loadMore,
  reload,
  isReloading = false,
  handsCardsOn,
  columns = 1,
  horizontal = false,
  gap = 0,
  rowGap = gap,
  inset = 0,
  header,
  footer,
  loading = loadingList,
  failed,
  empty = emptyList,
  threshold = 0.5,
  onOffset,
  ref,
  contentContainerStyle,
  ...scroll
}: Props<Item>) {
  const { colors } = useTheme();
  const list = useRef<FlashListRef<Item>>(null);
  useImperativeHandle(ref, () => list.current as PagedListRef);
  const retry = () => loadMore?.();
  const ask = () => {
    if (items.length > 0 && state === 'ready') loadMore?.();
  };
  const paging = useNextPage(list, { horizontal, threshold, ask });

  const cell: ViewStyle = horizontal
    ? { marginHorizontal: gap / 2 }
    : { marginHorizontal: columns > 1 ? gap / 2 : 0, marginBottom: rowGap };
  const snap = horizontal && scroll.snapToInterval ? snapping(inset) : {};
  const side = inset - (horizontal || columns > 1 ? gap / 2 : 0);
  const inPlace = { loading, failed: failed ?? <FailedList onRetry={retry} />, ready: empty }[state];
  const isWaiting = state !== 'ready' && !isReloading && items.length > 0;
  return (
    <FlashList
      // A list that scrolls sideways keeps the height of what stood in for the items. It would measure that again at
      // every render and, on a moving page, find it slightly lower each time, without end. With this key a new list
      // begins as soon as there are items, and takes their height.
      key={String(horizontal && items.length > 0)}
      ref={list}
      data={unique(items, keyOf)}
      renderItem={({ item, index }) => (
        <Cell item={keyOf(item)} isHandedOn={handsCardsOn} style={[cell, snap.cell]}>
          {renderItem(item, index)}
        </Cell>
      )}
      keyExtractor={(item) => String(keyOf(item))}
      CellRendererComponent={CellInOrder}
      // far enough for a fling on a slow phone
      drawDistance={horizontal ? 500 : 800}
      overrideProps={{ style: snap.scroll }}
      horizontal={horizontal}
      scrollsToTop={!horizontal}
      numColumns={columns}
      maintainVisibleContentPosition={{ disabled: true }}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      refreshControl={
        reload && (
          <RefreshControl
            refreshing={isReloading}
            onRefresh={reload}
            tintColor={colors.black2}
            colors={[colors.black2]}
          />
        )
      }
      ListHeaderComponent={
        <Measured style={header ? [snap.cell, horizontal && beside] : undefined}>
          {reload && <RefreshRow isRefreshing={isReloading} onRefresh={reload} />}
          {header}
        </Measured>
      }
      ListEmptyComponent={<Fragment>{inPlace}</Fragment>}
      ListFooterComponent={
        <>
          {isWaiting && <NextPageRow hasFailed={state === 'failed'} onRetry={retry} />}
          {footer}
        </>
      }
      contentContainerStyle={[{ paddingHorizontal: side }, contentContainerStyle]}
      {...closingKeyboard}
      {...scroll}
      {...paging}
      onScroll={({ nativeEvent }) => {
        paging.onScroll();
        onOffset?.(nativeEvent.contentOffset[horizontal ? 'x' : 'y']);
      }}
    />
  );
}

/** Keeps a header beside the items out of the row's height: the list would make all items as high as the header. */
const beside: ViewStyle = { alignSelf: 'flex-start', marginBottom: -1000 };

const loadingList = <LoadingList />;
const emptyList = <EmptyList />;

/** Has the list measure anew when the header above the items grows or shrinks. */
function Measured({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const [, setHeight] = useLayoutState(0);
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={style}>
      {children}
    </View>
  );
}

/** Drops repeated items: pages overlap when an item was added meanwhile, and the list can't hold a key twice. */
function unique<Item>(items: readonly Item[], keyOf: (item: Item) => string | number) {
  const found = new Map<string | number, Item>();
  for (const item of items) if (!found.has(keyOf(item))) found.set(keyOf(item), item);
  return found.size === items.length ? items : [...found.values()];
}
