import type { ImageSource } from 'expo-image';
import { memo } from 'react';
import { Image, type ImageProps } from './Image';
import { useReloading } from './pictures/useReloading';

type Props = Omit<ImageProps, 'source'> & { source: ImageSource };

/**
 * A picture from the server that is loaded again when it fails or takes too long. Load handlers of the caller replace
 * the ones that do this.
 */
export const RetryableImage = memo(function RetryableImage({ source, ...rest }: Props) {
  const { attempt, ...handlers } = useReloading(source);
  // `recyclingKey` empties the view at once when it gets another picture, as in a list that recycles its cards
  return (
    <Image key={attempt} recyclingKey={source.uri} alt="" loading="eager" {...handlers} source={source} {...rest} />
  );
});
