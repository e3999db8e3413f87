import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import type { Shot } from '@/api/records';
import { HorizontalCatalogItems, HorizontalSameItems } from '@/catalog/HorizontalCatalogItems';
import { ViewOutfitsButton } from '@/catalog/ViewOutfitsButton';
import { strings } from '@/i18n/strings';
import { OutfitsBlock } from '@/looks/OutfitsBlock';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType, LooksFilters } from '@/state/enums';
import { countMatch } from '@/state/ratingMarks';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { MatchCard } from '../MatchCard';
import { useJudgedShot } from '../useJudgedShot';
import { PhotographedGarment } from './PhotographedGarment';

/** The group of make-up. No garments are suggested for it. */
const makeupGroup = 20;

export function MatchResultContent({ shot, fromScreen }: { shot: Shot; fromScreen?: string }) {
  const { image_id, item, clothing_item } = shot;
  const styles = useStyles(contentStyles);
  const { push } = useTypedNavigation();
  const judged = useJudgedShot(image_id);
  const isMatch = judged.shot?.compatibility.score_compatibility_v2?.match;
  useEffect(() => {
    if (isMatch) countMatch();
  }, [isMatch]);

  const isGarment = item.ml_category_group_id !== makeupGroup;
  const openMatches = () =>
    push(ScreenNames.matchFromWardrobeHorizontal, {
      image_id,
      clothing_item_id: clothing_item?.clothing_item_id,
      imageUrl: item.slices_info[0]?.url ?? '',
    });
  return (
    <>
      <View style={styles.verdict}>
        <PhotographedGarment item={item} style={styles.picture}>
          {item.look_gen_available && <ViewOutfitsButton isOnMatchResult item={item} fromScreen={fromScreen} />}
        </PhotographedGarment>
        <MatchCard judged={judged} hideWardrobeBlock={!isGarment} onPressOnWardrobeBlock={openMatches} />
      </View>
      {isGarment && item.look_gen_available !== false && (
        <CarouselWrapper headerText={strings.howStyle} hideActionButton>
          <OutfitsBlock
            lookFilters={{ look_filter: LooksFilters.GET_INSPIRED, image_id }}
            limit={5}
            withStorage={false}
            disableSideUpdates
          />
        </CarouselWrapper>
      )}
      {isGarment && isMatch !== undefined && (
        <View style={styles.shops}>
          {isMatch ? <HorizontalSameItems similar_image_id={image_id} /> : <BetterItems kind={item.ml_category} />}
        </View>
      )}
    </>
  );
}

/** Items that suit the user better. */
function BetterItems({ kind: ml_category }: { kind: string }) {
  const { archetype_id, color_type_id } = useAccountContext();
  return (
    <HorizontalCatalogItems
      title={strings.betterChoice}
      catalogType={CatalogType.betterChoice}
      catalogFilters={{ archetype_id, color_type_id, ml_category }}
    />
  );
}

const contentStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    verdict: { gap: 10, marginHorizontal: spacing.medium, marginBottom: spacing.large },
    picture: { height: 264 },
    shops: { paddingHorizontal: spacing.medium },
  });
