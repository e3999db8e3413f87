import { Animated, StyleSheet } from 'react-native';
import { Image } from '@/ui/Image';
import { getScreenSize } from '@/ui/scale';
import { borderRadius } from '@/ui/theme';

const faces = [
  require('../../../assets/images/onboarding/loader/face1.png'),
  require('../../../assets/images/onboarding/loader/face3.png'),
  require('../../../assets/images/onboarding/loader/face5.png'),
];

const { width } = getScreenSize();
const SIZE = 0.65 * width;

interface Props {
  /** The index of the face in the middle. */
  face: Animated.Value;
  opacity: Animated.Value;
}

/** Faces that pass by one after the other. */
export function Faces({ face, opacity }: Props) {
  return (
    <Animated.View
      style={[styles.row, { opacity, transform: [{ translateX: Animated.multiply(face, -SIZE) }] }]}
      aria-hidden
    >
      {faces.map((picture, i) => (
        <AnimatedImage key={i} index={i} image={picture} face={face} />
      ))}
    </Animated.View>
  );
}

/** The face in the middle is the largest. Those beside it are smaller, and tilted by up to 3°. */
function AnimatedImage({ index, image, face }: { index: number; image: number; face: Animated.Value }) {
  const inputRange = [index - 1, index, index + 1];
  const scale = face.interpolate({ inputRange, outputRange: [0.8, 1, 0.8] });
  const tilt = `${[0, 3, -3][index]}deg`;
  const rotate = face.interpolate({ inputRange, outputRange: ['0deg', tilt, '0deg'], extrapolate: 'clamp' });
  return (
    <Animated.View style={[styles.card, { transform: [{ scale }, { rotate }] }]}>
      <Image source={image} alt="" loading="eager" style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...StyleSheet.absoluteFill,
    right: undefined,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: (width - SIZE) / 2,
    pointerEvents: 'none',
  },
  card: { width: SIZE, height: '86%', padding: 8 },
  picture: { flex: 1, borderRadius: borderRadius.large },
});
