import { useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { usePSCompleted } from '@/navigation/guards';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { MatchBanner } from './MatchBanner';
import { elements } from './match/elements';
import { MatchingWith } from './match/MatchingWith';
import { NotJudged } from './match/NotJudged';
import { useAIStylistV2Context } from './useAIStylistV2Context';
import { type Judged, useJudgedShot } from './useJudgedShot';

interface Props {
  /** An item of a shop, loaded by itself: items from lists lack the score … */
  clothingItem?: ClothingItem;
  /** … or a garment of the user's, whose score this card loads. */
  imageId?: number;
  /** The garment with its score, if the screen around the card loads it already. */
  judged?: Judged;
  hidePercentsBanner?: boolean;
  hideWardrobeBlock?: boolean;
  /** Opens the garments of the closet that go with this one. */
  onPressOnWardrobeBlock?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** How well a garment suits the user, and how many garments of their closet go with it. */
export function MatchCard({ clothingItem, imageId, judged, onPressOnWardrobeBlock, style, ...props }: Props) {
  const own = useJudgedShot(imageId);
  const { shot, error } = judged ?? own;
  const { isPSCompleted } = usePSCompleted();
  const score = isPSCompleted ? (clothingItem ?? shot)?.compatibility?.score_compatibility_v2 : undefined;
  const { sendFlowEvent } = useAIStylistV2Context();
  const hasReported = useRef(false);
  const report = useEffectEvent(() => {
    if (!score?.details || hasReported.current) return;
    hasReported.current = true;
    const matchedElements = JSON.stringify(elements.filter((element) => score.details[element]));
    sendFlowEvent(AnalyticsEventsEnum.AIStylistAddItemMatchView, { matchedElements });
  });
  useEffect(() => report(), [score]);

  const hasNoVerdict = isPSCompleted && clothingItem && !score; // and no score is being loaded
  if (error !== undefined) return <NotJudged reason={error} />;
  return (
    <View style={style}>
      {!props.hidePercentsBanner && !hasNoVerdict && <MatchBanner scoreCompatibility={score} />}
      {!props.hideWardrobeBlock && (
        <MatchingWith
          amountOfMatchedItems={clothingItem?.compatible_wardrobe_items ?? shot?.compatible_wardrobe_count}
          onPress={onPressOnWardrobeBlock}
          isLoading={!clothingItem && !shot}
        />
      )}
    </View>
  );
}
