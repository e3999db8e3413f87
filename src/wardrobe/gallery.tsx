import { View } from 'react-native';
import type { Shot } from '@/api/records';
import { press, shown } from '@/ui/gallery/shown';
import { AddToWardrobeButton } from './AddToWardrobeButton';
import { ShotDescription } from './ClothingCardDescription';
import { ClosetChallengeBanner } from './challenge/ClosetChallengeBanner';
import { FiltersRow } from './home/FiltersRow';
import { WardrobePlaceholderV2 } from './home/WardrobePlaceholderV2';
import { WardrobeAddItem } from './parts/WardrobeAddItem';
import { ShotItemCard } from './ShotItemCard';
import { WardrobeItemCard } from './WardrobeItemCard';
import { WardrobeUploadedItemsBanner } from './WardrobeUploadedItemsBanner';

const shirt = {
  image_id: -1,
  item: {
    image_id: -1,
    slices_info: [],
    is_liked: true,
    ml_category: 't-shirts',
    clothing_subcategory_id: 1,
    time_created: 1_800_000_000,
    additional_info: { item_brand_name: 'Nord & Sons' },
  },
  compatibility: {},
} as unknown as Shot;

/** A garment of the user's, and how the closet fills. */
export const garments = [
  shown('WardrobeItemCard', {
    'with a hanger': <WardrobeItemCard item={shirt} onPress={press} />,
    'with a bin': <WardrobeItemCard item={shirt} onPress={press} binInsteadHanger />,
  }),
  shown('ShotItemCard', {
    plain: <ShotItemCard item={shirt} />,
    judged: <ShotItemCard item={shirt} withMatchResult showDelete={false} />,
  }),
  shown('AddToWardrobeButton', { plain: <AddToWardrobeButton shot={shirt} /> }),
  shown('WardrobeAddItem', { plain: <WardrobeAddItem onAdd={press} style={{ height: 160 }} /> }),
  shown('WardrobeUploadedItemsBanner', {
    'on its way': <WardrobeUploadedItemsBanner buttonHandler={press} />,
    'no outfit fits': <WardrobeUploadedItemsBanner buttonHandler={press} cantGenerateLooks />,
  }),
  shown('ClosetChallengeBanner', {
    'to be done today': <ClosetChallengeBanner duration={7} daysPassed={2} collapsed={false} onButtonPress={press} />,
    'done today': <ClosetChallengeBanner duration={21} daysPassed={12} collapsed onButtonPress={press} />,
  }),
  shown('WardrobePlaceholderV2', {
    plain: (
      <View>
        {[1, 2, 3, 4].map((group) => (
          <WardrobePlaceholderV2 key={group} mlCategoryGroupTypeId={group} onAdd={press} />
        ))}
      </View>
    ),
  }),
  shown('FiltersRow', {
    all: <FiltersRow data={[]} selected={[]} handleSelect={press} handleAll={press} allTitle="All Tops" />,
  }),
  shown('ShotDescription', {
    'a long one': (
      <ShotDescription
        title="My white sneakers"
        brand="Nord & Sons"
        description="I have had them since the summer of last year, and I wear them a lot: they go with all I have."
      />
    ),
  }),
];
