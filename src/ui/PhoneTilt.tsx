import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { watchGravity } from '@/device/gravity';
import { Image } from './Image';
import { judgeTilt } from './tilt';

type Props = {
  /** Called after each reading that finds the phone upright, twice a second. */
  onGood?: () => void;
  onBad?: () => void;
  style?: StyleProp<ViewStyle>;
};

const dotSize = 14;

/** A gauge over a camera preview: its dot stands in the middle while the phone is held upright. */
export function PhoneTilt({ onGood, onBad, style }: Props) {
  const height = useWindowDimensions().height / 2.5;
  const [position, setPosition] = useState<number>();
  const judge = useEffectEvent((gravity: { x: number; y: number }) => {
    const tilt = judgeTilt(gravity, height);
    setPosition(tilt.position);
    if (tilt.isUpright) onGood?.();
    else onBad?.();
  });
  useEffect(() => watchGravity((gravity) => judge(gravity)), []);
  return (
    <View style={[style, { width: dotSize, height }]}>
      <Image
        source={require('../../assets/images/RollAngle.png')}
        alt=""
        contentFit="fill"
        style={[styles.scale, { height }]}
      />
      <View style={[styles.dot, { top: position ?? (height - dotSize) / 2 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { position: 'absolute', top: 0, left: 4, width: 6 },
  dot: {
    position: 'absolute',
    left: 0,
    width: dotSize,
    height: dotSize,
    borderRadius: dotSize / 2,
    backgroundColor: '#FFF',
  },
});
