import { StyleSheet } from 'react-native';
import { Image } from '@/ui/Image';
import { borderRadius, spacing } from '@/ui/theme';

/** `picture`: a drawing on the page's white. `scene`: a picture with its own background. */
type Props = { picture: number; scene?: undefined } | { scene: number; picture?: undefined };

/** The picture above a slide's words. It shrinks in low windows. */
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
