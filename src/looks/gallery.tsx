import { press, shown } from '@/ui/gallery/shown';
import { Heart } from './Heart';
import { DislikeLookButton, LikeButton } from './LikeButton';

/** What lists of outfits and of items share. */
export const looks = [
  shown('LikeButton', {
    'not liked': <LikeButton itemId={-1} isLiked={false} />,
    liked: <LikeButton itemId={-2} isLiked />,
    'on a picture': <LikeButton itemId={-3} isLiked isBlurred />,
  }),
  shown('DislikeLookButton', { plain: <DislikeLookButton onPress={press} /> }),
  shown('Heart', { plain: <Heart />, 'on dark': <Heart lightIcons style={{ backgroundColor: '#181B26' }} /> }),
];
