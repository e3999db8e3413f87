import type { ImageSource } from 'expo-image';
import { memo } from 'react';
import { Image, type ImageProps } from './Image';
import { useReloading } from './pictures/useReloading';

type Props = Omit<ImageProps, 'source'> & { source: ImageSource };

/**
 * A picture from the server that loads itself again when it fails or takes too long. A caller's own load handlers
 * replace those that see to this.
 */
export const RetryableImage = memo(function RetryableImage({ source, ...rest }: Props) {
  const { attempt, ...handlers } = useReloading(source);
  // the key empties the view at once when it is to show another picture, as in a list that hands its cards on
  return (
    <Image key={attempt} recyclingKey={source.uri} alt="" loading="eager" {...handlers} source={source} {...rest} />
  );
});
