import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsInFront } from '@/general/activity';
import { isAndroid } from './platform';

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

/** A short film without sound that plays again and again. */
export function Video({ source, poster, paused = false, style, onLoad, onError }: VideoProps) {
  // without the cache, Android would download it again for each round
  const film = typeof source === 'string' ? { uri: source, useCaching: isAndroid } : source;
  const player = useVideoPlayer(film, (fresh) => {
    fresh.loop = true;
    fresh.muted = true;
    fresh.audioMixingMode = 'mixWithOthers'; // otherwise an iPhone stops the user's music
  });
  const [moved, setMoved] = useState(false);
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  useEventListener(player, 'statusChange', (change) => {
    if (change.status === 'readyToPlay') onLoad?.();
    if (change.status === 'error') onError?.();
  });
  const isInFront = useIsInFront(); // phones pause the films of an app in the background, and don't resume them
  useEffect(() => {
    if (paused || !isInFront) player.pause();
    else player.play();
  }, [player, paused, isInFront, status]);
  return (
    <View style={[style, styles.frame]}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="cover"
        surfaceType="textureView" // Android draws the default kind in the wrong order where films overlap
        style={StyleSheet.absoluteFill}
        onFirstFrameRender={() => setMoved(true)}
      />
      {poster !== undefined && !moved ? (
        <Image source={typeof poster === 'string' ? { uri: poster } : poster} style={styles.poster} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  poster: { position: 'absolute', width: '100%', height: '100%', resizeMode: 'cover' },
});
