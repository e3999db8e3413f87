import { StyleSheet, View } from 'react-native';
import { getLooksV4 } from '@/api/looksAPI';
import { strings } from '@/i18n/strings';
import { OutfitsHeader } from '@/looks/OutfitsHeader';
import { LooksFilters } from '@/state/enums';
import { useWardrobeV2 } from '@/state/experiments';
import { spacing } from '@/ui/theme';
import { refreshStat, useWardrobeStat } from '@/wardrobe/stat';
import { useWardrobeAddItemWithVideoInstruction } from '@/wardrobe/useWardrobeAddItemWithVideoInstruction';
import { WardrobeOutfitsBlock } from '@/wardrobe/WardrobeOutfitsBlock';
import { WardrobeUploadedItemsBanner } from '@/wardrobe/WardrobeUploadedItemsBanner';

/** Outfits made only of the user's own clothes, or what is missing in the closet for them. */
export function WardrobeOutfits() {
  const { statData } = useWardrobeStat();
  const { can_generate_looks: canMake, wardrobe_look_was_generated: isMade } = statData ?? {};
  const addItem = useWardrobeAddItemWithVideoInstruction();
  const isWaiting = useWardrobeV2().value && !(canMake && isMade);
  const banner = isWaiting ? (
    <WardrobeUploadedItemsBanner
      cantGenerateLooks={canMake}
      buttonHandler={() => addItem({ sourcePath: 'wardrobe_banner_main' })}
      style={styles.banner}
    />
  ) : undefined;
  return (
    <View style={styles.block}>
      <OutfitsHeader
        title={strings.wardrobeOutfitsHeader}
        filter={LooksFilters.WARDROBE_ONLY}
        filtersBarDisabled
        getLooks={getLooksV4}
        hideActionButton={isWaiting}
      />
      {/* only a request for outfits shows whether the garments go together */}
      {isWaiting && !canMake ? banner : <WardrobeOutfitsBlock empty={banner} onCountChange={refreshStat} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: spacing.large },
  banner: { marginHorizontal: spacing.medium },
});
