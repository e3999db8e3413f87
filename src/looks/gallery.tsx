import { press, shown } from '@/ui/gallery/shown';
import { WardrobePlaceholder } from '@/wardrobe/WardrobePlaceholder';
import { Heart } from './Heart';
import { DislikeLookButton, LikeButton } from './LikeButton';
import { OutfitBlockType, OutfitsBlockList } from './OutfitsBlockList';
import { OutfitsHeader } from './OutfitsHeader';
import { LookCard } from './parts/LookCard';
import { makeLook } from './testData';

const outfits = [1001, 1002, 1003].map((look_id) => makeLook({ look_id }));

/** Components that lists of outfits and of items share. */
export const looks = [
  shown('LikeButton', {
    'not liked': <LikeButton itemId={-1} isLiked={false} />,
    liked: <LikeButton itemId={-2} isLiked />,
    'on a picture': <LikeButton itemId={-3} isLiked isBlurred />,
  }),
  shown('DislikeLookButton', { plain: <DislikeLookButton onPress={press} /> }),
  shown('Heart', { plain: <Heart />, 'on dark': <Heart lightIcons style={{ backgroundColor: '#181B26' }} /> }),
  shown('OutfitsHeader', { plain: <OutfitsHeader /> }),
  shown('OutfitsBlockList', {
    plain: <OutfitsBlockList looks={outfits} />,
    'with what they are for': <OutfitsBlockList looks={outfits} type={OutfitBlockType.service} />,
    'with a heading each': <OutfitsBlockList looks={outfits} type={OutfitBlockType.occasion} />,
    'more are being made': <OutfitsBlockList looks={outfits} state="loading" withPlaceholder />,
    'the first are being made': <OutfitsBlockList looks={[]} state="loading" />,
    none: <OutfitsBlockList looks={[]} />,
    'nothing liked': <OutfitsBlockList looks={[]} onlyLiked />,
    failed: <OutfitsBlockList looks={[]} state="failed" />,
  }),
  shown('LookCard', {
    plain: <LookCard lookItem={outfits[0]} />,
    light: <LookCard lookItem={outfits[1]} isLight />,
  }),
  shown('WardrobePlaceholder', {
    'no garments': <WardrobePlaceholder type="myItems" />,
    'no photos': <WardrobePlaceholder type="myShots" />,
    'no outfits': <WardrobePlaceholder type="myOutfits" />,
  }),
];
