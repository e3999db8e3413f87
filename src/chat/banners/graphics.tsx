import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInterval } from '@/general/timers';
import { Image } from '@/ui/Image';
import { moderateScale } from '@/ui/scale';

const skirts: number[] = [
  require('../../../assets/images/skirt_01.png'),
  require('../../../assets/images/skirt_02.png'),
  require('../../../assets/images/skirt_03.png'),
  require('../../../assets/images/skirt_04.png'),
  require('../../../assets/images/skirt_05.png'),
];
const changeMs = 1500;
const width = moderateScale(40);
const height = moderateScale(75);

/** An outfit that tries on one skirt after the other. */
export function AnimatedLook() {
  const [turn, setTurn] = useState(0);
  useInterval(() => setTurn((now) => (now + 1) % skirts.length), changeMs);
  return (
    <View style={styles.look}>
      <Image source={require('../../../assets/images/look_placeholder.png')} alt="" style={styles.whole} />
      <Image source={skirts[turn]} alt="" style={styles.skirt} />
    </View>
  );
}

/** By their places in the list: the upper row, then the lower one. */
const rows = [
  [0, 1, 4],
  [3, 2, 0],
];

/** Two rows of skirts, each a step lower than the one at its left. */
export const Skirts = () =>
  rows.map((row, line) =>
    row.map((skirt, column) => (
      <Image
        key={`${line} ${column}`}
        source={skirts[skirt]}
        alt=""
        style={{
          position: 'absolute',
          left: column * (width + 8),
          top: -height / 3 + 20 * column + line * (height + 8),
          width,
          height,
        }}
      />
    )),
  );

const styles = StyleSheet.create({
  look: {
    position: 'absolute',
    left: 10,
    width: moderateScale(138),
    height: moderateScale(138),
    marginTop: '12%',
    transform: [{ rotate: '7deg' }],
  },
  whole: { width: '100%', height: '100%' },
  skirt: { position: 'absolute', top: 17, right: 20, width, height },
});
