import type { ReactNode, Ref } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet } from 'react-native';
import type { Look } from '@/api/records';
import { strings } from '@/i18n/strings';
import { FailedList } from '@/ui/list/states';
import { spacing } from '@/ui/theme';
import { OutfitsBlockItem, outfitBlockItemWidth } from './OutfitsBlockItem';
import { LookOccasionHeader, TagsAndShareBlock, tagHeight } from './parts/LookTags';
import { NoLooks } from './parts/NoLooks';
import { useSteadyStart } from './parts/useSteadyStart';
import { OutfitsPlaceholder, PlaceholderCard } from './row/placeholders';
import { OutfitsListSkeletonItem, OutfitsSkeletonList } from './row/skeletons';
import { useFavoritesContext } from './useFavoritesContext';

/** What a row says about its outfits: the occasion above each one, or what it is for below it. */
export const OutfitBlockType = { service: 'service', occasion: 'occasion', styleFormula: 'style_formula' } as const;
export type OutfitBlockType = (typeof OutfitBlockType)[keyof typeof OutfitBlockType];

interface Props {
  looks: Look[];
  /** From `useFetchLooks`. */
  state?: 'loading' | 'ready' | 'failed';
  fetchAdditionalLooks?: () => unknown;
  type?: OutfitBlockType;
  /** Begins the row with a card that adds a garment. */
  withPlaceholder?: boolean;
  /** All by default. */
  amountOfElementShown?: number;
  /** The outfits are the user's favorites. */
  onlyLiked?: boolean;
  eventPrefix?: string;
  interactable?: boolean;
  hideShareButton?: boolean;
  /** Shown when there are no outfits. */
  empty?: ReactNode;
  ref?: Ref<ScrollView>;
}

/** A few outfits side by side. While more are being made, the first card says so. */
export function OutfitsBlockList({ looks, state = 'ready', type, onlyLiked = false, ref, ...props }: Props) {
  const { dislikedLooksIds } = useFavoritesContext();
  const { fetchAdditionalLooks, amountOfElementShown = Infinity } = props;
  const kept = looks.filter(({ look_id }) => !dislikedLooksIds.has(look_id));
  const start = useSteadyStart(kept, state === 'loading', outfitBlockItemWidth);
  const shown = start.looks.slice(0, amountOfElementShown);
  const isEmpty = shown.length === 0;

  const hasTags = type === OutfitBlockType.service || type === OutfitBlockType.styleFormula;
  // favorites were made before, so no text says that they are being made
  const skeleton = { style: hasTags && styles.withTags, withText: !onlyLiked };

  if (isEmpty && state === 'failed') {
    return <FailedList onRetry={() => void fetchAdditionalLooks?.()} />;
  }
  if (isEmpty && state === 'ready') {
    if (onlyLiked) return <OutfitsPlaceholder />;
    return props.empty || <NoLooks text={strings.outfitsBlockListFeedEmptyV2} />;
  }
  return (
    <ScrollView
      ref={ref}
      horizontal
      scrollsToTop={false}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      snapToInterval={outfitBlockItemWidth}
      decelerationRate="fast"
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        start.onOffset(nativeEvent.contentOffset.x);
        if (isNearEnd(nativeEvent) && kept.length < amountOfElementShown) void fetchAdditionalLooks?.();
      }}
      contentContainerStyle={styles.row}
    >
      {props.withPlaceholder && <PlaceholderCard />}
      {state === 'loading' && isEmpty && <OutfitsSkeletonList {...skeleton} />}
      {start.isMaking && !isEmpty && !onlyLiked && <OutfitsListSkeletonItem {...skeleton} />}
      {shown.map((look) => (
        <OutfitsBlockItem
          key={look.look_id}
          lookItem={look}
          eventPrefix={props.eventPrefix}
          interactable={props.interactable}
          hideShareButton={props.hideShareButton}
          Header={type === OutfitBlockType.occasion && <LookOccasionHeader lookItem={look} />}
          Basement={hasTags && <TagsAndShareBlock lookItem={look} showItemTag style={styles.tags} />}
        />
      ))}
    </ScrollView>
  );
}

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.width - contentOffset.x < 2 * layoutMeasurement.width;

const styles = StyleSheet.create({
  row: { paddingLeft: spacing.medium, paddingRight: spacing.ultraSmall },
  tags: { marginTop: spacing.small },
  /** As high as a card with its tags. */
  withTags: { paddingBottom: 2 * spacing.small + tagHeight },
});
