import { Image as Picture, type ImageProps as PictureProps, type ImageSource } from 'expo-image';
import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

type Taken =
  | 'alt'
  | 'contentFit'
  | 'loading'
  | 'priority'
  | 'recyclingKey'
  | 'onLoadStart'
  | 'onProgress'
  | 'onLoad'
  | 'onLoadEnd'
  | 'onError'
  | 'style';

export type ImageProps = Omit<ViewProps, 'children' | 'style'> &
  Pick<PictureProps, Taken> & {
    /** A picture of the app's own, or an address. */
    source?: number | string | ImageSource | null;
    contentPosition?: 'center' | 'top';
    /** How long it takes to appear, in milliseconds. */
    transition?: number;
  };

const Native = Picture as ComponentType<ImageProps & { accessible?: boolean }>;

/** A picture. With an `alt` it can be reached by screen readers, which phones want to be told. */
export const Image = (props: ImageProps) => <Native accessible={Boolean(props.alt)} {...props} />;
