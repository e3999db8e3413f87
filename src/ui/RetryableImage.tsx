import type { ImageProps, ImageSource } from 'expo-image';
import { type ComponentType, memo, type ReactNode } from 'react';
import { Animated } from 'react-native';
import { Image, ImageBackground } from './Image';
import { useLoadStart } from './pictures/useLoadStart';
import { useReloading } from './pictures/useReloading';

/** How the picture is drawn: alone, behind its children, or with animated values in its style. */
export const ImageTypes = {
  Image: 'Image',
  ImageBackground: 'ImageBackground',
  AnimatedImage: 'AnimatedImage',
} as const;
export type ImageTypes = keyof typeof ImageTypes;

type Props = Omit<ImageProps, 'source' | 'style'> & {
  source: ImageSource;
  style?: Animated.WithAnimatedValue<ImageProps['style']>;
  children?: ReactNode;
};

const imagesComponentsMapping = {
  Image,
  ImageBackground,
  AnimatedImage: Animated.createAnimatedComponent(Image),
} as Record<ImageTypes, ComponentType<Props>>;

/**
 * A picture from the server that loads itself again when it fails or takes too long. A caller's own load handlers
 * replace those that see to this.
 */
export const RetryableImage = memo(function RetryableImage({
  source,
  style,
  imageType = 'Image',
  ...rest
}: Props & { imageType?: ImageTypes }) {
  const { attempt, ...handlers } = useReloading(source);
  const props = { ...handlers, source, style, ...rest };
  useLoadStart(props.onLoadStart, source.uri, attempt);
  const Picture = imagesComponentsMapping[imageType];
  // the key empties the view at once when it is to show another picture, as in a list that hands its cards on
  return <Picture key={attempt} recyclingKey={source.uri} alt="" loading="eager" {...props} />;
});
