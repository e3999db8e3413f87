import { View } from 'react-native';
import type { UserClothingItem } from '@/api/records';
import { OutfitBlockType, OutfitsBlockList } from '@/looks/OutfitsBlockList';
import { EmptyList } from '@/ui/list/states';
import { useLooksWith } from './useLooksWith';

/** Outfits with the garment, shown as they are finished. */
export function LooksSlide({ garment }: { garment: UserClothingItem }) {
  const { looks, state, retry } = useLooksWith(garment);
  return (
    <View>
      <OutfitsBlockList
        looks={looks}
        state={state}
        fetchAdditionalLooks={state === 'failed' ? retry : undefined}
        type={OutfitBlockType.service}
        interactable={false}
        hideShareButton
        empty={<EmptyList />}
      />
    </View>
  );
}
