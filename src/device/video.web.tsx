import { useEffect, useRef } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';

export type VideoProps = {
  /** The film's address, or a film of the app's own. */
  source: number | string;
  /** The film's first picture: it shows until the film moves. */
  poster?: number | string;
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Enough has come to play. */
  onLoad?: () => void;
  onError?: () => void;
};

const addressOf = (media: VideoProps['poster']) =>
  typeof media === 'number' ? Image.resolveAssetSource(media)?.uri : media;

/** A short film without sound that runs in a circle. */
export function Video({ source, poster, paused = false, style, onLoad, onError }: VideoProps) {
  const film = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (paused) film.current?.pause();
    else film.current?.play().catch(() => {}); // closed before it began
  }, [paused, source]);
  return (
    <View style={[style, { overflow: 'hidden' }]}>
      <video
        ref={film}
        src={addressOf(source)}
        poster={addressOf(poster)}
        loop
        muted
        playsInline
        preload="auto"
        onCanPlay={onLoad}
        onError={onError}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </View>
  );
}
