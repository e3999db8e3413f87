import { useEffect, useRef } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';

export type VideoProps = {
  /** The film's address, or a film that ships with the app. */
  source: number | string;
  /** The film's first picture. It shows until the film plays. */
  poster?: number | string;
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Called when enough has loaded to play. */
  onLoad?: () => void;
  onError?: () => void;
};

const addressOf = (media: VideoProps['poster']) =>
  typeof media === 'number' ? Image.resolveAssetSource(media)?.uri : media;

/** A short film without sound that plays again and again. */
export function Video({ source, poster, paused = false, style, onLoad, onError }: VideoProps) {
  const film = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (paused) film.current?.pause();
    else film.current?.play().catch(() => {}); // rejected if the film is closed before it begins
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
