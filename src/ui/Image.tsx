import {
  Image as Picture,
  ImageBackground as Background,
  type ImageBackgroundProps,
  type ImageProps,
} from 'expo-image';
import type { ComponentType, Ref } from 'react';

export const Image: ComponentType<ImageProps & { ref?: Ref<Picture> }> = Picture;
export const ImageBackground: ComponentType<ImageBackgroundProps> = Background;
