import { type ImageSource, Image as Picture, type ImageProps as PictureProps } from 'expo-image';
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
    /** A picture that ships with the app, or an address. */
    source?: number | string | ImageSource | null;
    contentPosition?: 'center' | 'top';
    /** Milliseconds that the picture takes to fade in. */
    transition?: number;
  };

const Native = Picture as ComponentType<ImageProps & { accessible?: boolean }>;

/** A picture. An `alt` also makes it `accessible`, without which phones' screen readers skip it. */
export const Image = (props: ImageProps) => <Native accessible={Boolean(props.alt)} {...props} />;
