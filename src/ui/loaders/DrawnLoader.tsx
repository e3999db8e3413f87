import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { type Layer, type LoaderDrawing, ranges } from './drawing';
import { LayerMarks } from './LayerMarks';

interface Props {
  loader: LoaderDrawing;
  /** The quiz loader stands still until its slide is the current one. */
  playing?: boolean;
}

/** Plays a drawn loader in a loop. */
export function DrawnLoader({ loader: { size, duration, layers }, playing = true }: Props) {
  const [width, height] = size;
  const [clock] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!playing) return;
    const round = Animated.timing(clock, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true });
    const loop = Animated.loop(round);
    loop.start();
    return () => loop.stop();
  }, [clock, duration, playing]);
  return (
    <View style={{ width, height }}>
      {layers.map((layer, i) => (
        <Animated.View key={i} style={[StyleSheet.absoluteFill, moving(layer, clock)]}>
          <LayerMarks size={size} marks={layer.marks} />
        </Animated.View>
      ))}
    </View>
  );
}

function moving({ pivot, moves: { opacity, translateX, translateY, rotate, scale } }: Layer, clock: Animated.Value) {
  const value = (keys: Parameters<typeof ranges>[0]) => clock.interpolate(ranges(keys));
  const turn = rotate && ranges(rotate);
  return {
    opacity: opacity ? value(opacity) : 1,
    transformOrigin: `${pivot[0]}px ${pivot[1]}px`,
    transform: [
      { translateX: translateX ? value(translateX) : 0 },
      { translateY: translateY ? value(translateY) : 0 },
      {
        rotate: turn
          ? clock.interpolate({ ...turn, outputRange: turn.outputRange.map((degrees) => `${degrees}deg`) })
          : '0deg',
      },
      { scale: scale ? value(scale) : 1 },
    ],
  };
}
