import {
  Image as Picture,
  ImageBackground as Background,
  type ImageBackgroundProps,
  type ImageProps,
} from 'expo-image';
import type { Ref } from 'react';

/** In a browser expo-image hears of `alt` by its older name alone, and a picture without one is read out by its address. */
const named = ({ alt = '' }: { alt?: string }) => ({ accessibilityLabel: alt });

export const Image = (props: ImageProps & { ref?: Ref<Picture> }) => <Picture {...named(props)} {...props} />;
export const ImageBackground = (props: ImageBackgroundProps) => <Background {...named(props)} {...props} />;
