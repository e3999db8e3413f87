import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import type { Account } from '@/api/account';
import { useInterval } from '@/general/timers';
import { Image } from '@/ui/Image';
import { moderateScale } from '@/ui/scale';

/** An outfit without skirt or trousers, and the pieces that complete it. */
const clothes: Record<Account['gender'], { outfit: number; bottoms: number[] }> = {
  FEMALE: {
    outfit: require('../../../assets/images/look_placeholder.png'),
    bottoms: [
      require('../../../assets/images/skirt_01.png'),
      require('../../../assets/images/skirt_02.png'),
      require('../../../assets/images/skirt_03.png'),
      require('../../../assets/images/skirt_04.png'),
      require('../../../assets/images/skirt_05.png'),
    ],
  },
  MALE: {
    outfit: require('../../../assets/images/men/look_placeholder.png'),
    bottoms: [
      require('../../../assets/images/men/trousers_01.png'),
      require('../../../assets/images/men/trousers_02.png'),
      require('../../../assets/images/men/trousers_03.png'),
      require('../../../assets/images/men/trousers_04.png'),
      require('../../../assets/images/men/trousers_05.png'),
    ],
  },
};
const useClothes = () => clothes[useAccountContext().gender];

const changeMs = 1500;
const width = moderateScale(40);
const height = moderateScale(75);

/** An outfit with changing skirts or trousers. */
export function AnimatedLook() {
  const { outfit, bottoms } = useClothes();
  const [turn, setTurn] = useState(0);
  useInterval(() => setTurn((now) => (now + 1) % bottoms.length), changeMs);
  return (
    <View style={styles.look}>
      <Image source={outfit} style={styles.whole} />
      <Image source={bottoms[turn]} style={styles.bottom} />
    </View>
  );
}

/** The indexes of the pieces in the upper and the lower row. */
const rows = [
  [0, 1, 4],
  [3, 2, 0],
];

/** Two rows of skirts or trousers. Each piece is a step lower than the one on its left. */
export function Bottoms() {
  const { bottoms } = useClothes();
  return rows.map((row, line) =>
    row.map((bottom, column) => (
      <Image
        key={`${line} ${column}`}
        source={bottoms[bottom]}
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
}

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
  bottom: { position: 'absolute', top: 17, right: 20, width, height },
});
