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
  /** What makes an item itself: of two with the same key the first one shows. */
  keyOf: (item: Item) => string | number;
  /** Whether a page is under way or didn't come. */
  state?: 'loading' | 'ready' | 'failed';
  /** Asks for the next page; after a failure, for the same one again. */
  loadMore?: () => void;
  /** Loads the list anew, when the user pulls it down. */
  reload?: () => void;
  isReloading?: boolean;
  /**
   * A card that has left the window shows another item next, which is much quicker than a new one. For long lists whose
   * cards keep nothing of an item, or know of which one it is.
   */
  handsCardsOn?: boolean;
  columns?: number;
  /** Runs sideways, as high as its highest item. */
  horizontal?: boolean;
  /** Space between two items side by side, and between two rows. */
  gap?: number;
  rowGap?: number;
  /** Space at both ends of a row, or of a list that runs sideways. */
  inset?: number;
  /** Above the items, and still there when there are none. */
  header?: ReactNode;
  footer?: ReactNode;
  /** In place of the items: while the first page comes, when it didn't, and when there are none. */
  loading?: ReactNode;
  failed?: ReactNode;
  empty?: ReactNode;
  /** The next page is asked for when less than so many screens are left. */
  threshold?: number;
  ref?: Ref<PagedListRef>;
};

/**
 * Every long list of the app. Only what can be seen is drawn, and the next page comes by itself.
 *
 *     const garments = usePagedList(loadGarments);
 *     <PagedList {...garments} columns={2} keyOf={({ image_id }) => image_id} renderItem={(item) => <Card item={item} />} />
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
      // Sideways it would keep the height of what stood in for the items, measure that anew at every draw and, on a page
      // in motion, find it a hair lower each time, without end. A list that begins with items goes by their height.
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
    />
  );
}

/** A header beside the items has no part in the row's height: the list would take it for that of all items. */
const beside: ViewStyle = { alignSelf: 'flex-start', marginBottom: -1000 };

const loadingList = <LoadingList />;
const emptyList = <EmptyList />;

/** Tells the list when the header above the items grows or shrinks. */
function Measured({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const [, setHeight] = useLayoutState(0);
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={style}>
      {children}
    </View>
  );
}

/** Pages overlap when an item was added meanwhile, and the list can't hold a key twice. */
function unique<Item>(items: readonly Item[], keyOf: (item: Item) => string | number) {
  const found = new Map<string | number, Item>();
  for (const item of items) if (!found.has(keyOf(item))) found.set(keyOf(item), item);
  return found.size === items.length ? items : [...found.values()];
}
