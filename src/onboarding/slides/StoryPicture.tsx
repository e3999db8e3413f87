import { StyleSheet } from 'react-native';
import { Image } from '@/ui/Image';
import { borderRadius, spacing } from '@/ui/theme';

/** A drawing on the page's own white, or one with a ground of its own. */
type Props = { picture: number; scene?: undefined } | { scene: number; picture?: undefined };

/** Above what a page says. On low windows it makes room for the words. */
export const StoryPicture = ({ picture, scene }: Props) => (
  <Image
    source={picture ?? scene}
    alt=""
    loading="eager"
    contentFit={picture ? 'contain' : 'cover'}
    style={[styles.picture, scene !== undefined && styles.scene]}
  />
);

const styles = StyleSheet.create({
  picture: { flexShrink: 1, width: '100%', height: 300, marginBottom: spacing.extraSmall },
  scene: { borderRadius: borderRadius.large },
});
