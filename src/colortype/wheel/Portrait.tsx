import { useState } from 'react';
import { Animated, type ImageSourcePropType, StyleSheet } from 'react-native';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { useFade } from '@/ui/motion/useFade';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { wheelSize } from './ColoredWheel';

type Props = { photo: string; localPhoto?: ImageSourcePropType };

/** An upright oval with the photo. The first photo fades in once it is loaded. */
export function Portrait({ photo, localPhoto }: Props) {
  const styles = useStyles(frameStyles);
  const [isLoaded, setIsLoaded] = useState(false);
  const opacity = useFade(isLoaded, 400);
  return (
    <Unrecorded style={styles.frame}>
      {localPhoto && <Animated.Image source={localPhoto} style={styles.localPhoto} />}
      {photo !== '' && (
        <Animated.Image source={{ uri: photo }} onLoad={() => setIsLoaded(true)} style={[styles.photo, { opacity }]} />
      )}
    </Unrecorded>
  );
}

/**
 * The frame is a circle stretched to an oval. The photo inside is stretched sideways by the same factor, so that it
 * keeps its proportions.
 */
const stretch = 1.18;
const size = 0.41 * wheelSize;

const frameStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    frame: {
      position: 'absolute',
      width: size,
      height: size,
      overflow: 'hidden',
      borderWidth: 4,
      borderRadius: size / 2,
      borderColor: colors.white,
      backgroundColor: colors.white,
      transform: [{ scaleY: stretch }],
    },
    photo: { ...StyleSheet.absoluteFill, resizeMode: 'cover', transform: [{ scaleX: stretch }] },
    localPhoto: { position: 'absolute', top: '15%', width: '100%', height: '120%', resizeMode: 'cover' },
  });
