import { type ComponentProps, useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { DrawnLoader as DrawnLoaderOnPhones } from './DrawnLoader';
import { type Layer, type LoaderDrawing, ranges } from './drawing';
import { LayerMarks } from './LayerMarks';

/** The browser animates the layers itself, off the script thread: a loader must not slow down what it waits for. */
export function DrawnLoader({ loader, playing = true }: ComponentProps<typeof DrawnLoaderOnPhones>) {
  const [width, height] = loader.size;
  const moving = useMemo(() => loader.layers.map((layer) => animated(layer, loader)), [loader]);
  return (
    <View style={{ width, height }}>
      {loader.layers.map(({ marks }, i) => (
        <View key={i} style={[StyleSheet.absoluteFill, moving[i], !playing && styles.still]}>
          <LayerMarks size={loader.size} marks={marks} />
        </View>
      ))}
    </View>
  );
}

function animated({ pivot, moves }: Layer, { duration }: LoaderDrawing) {
  const tables = Object.entries(moves).map(([property, keys]) => ({ property, ...ranges(keys) }));
  const parts = [...new Set(tables.flatMap(({ inputRange }) => inputRange))].sort((a, b) => a - b);
  const frames = parts.map((part) => {
    const at = Object.fromEntries(tables.map((table) => [table.property, valueAt(part, table)]));
    const { opacity = 1, translateX = 0, translateY = 0, rotate = 0, scale = 1 } = at;
    const transform = `translate(${translateX}px, ${translateY}px) rotate(${rotate}deg) scale(${scale})`;
    return [`${part * 100}%`, { opacity, transform }];
  });
  const animation = {
    transformOrigin: `${pivot[0]}px ${pivot[1]}px`,
    animationKeyframes: Object.fromEntries(frames),
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  };
  return StyleSheet.create({ animation: animation as ViewStyle }).animation;
}

function valueAt(part: number, { inputRange, outputRange }: ReturnType<typeof ranges>) {
  const next = Math.max(
    inputRange.findIndex((input) => input >= part),
    1,
  );
  const [from, to] = [inputRange[next - 1], inputRange[next]];
  const along = (part - from) / (to - from);
  return outputRange[next - 1] + (outputRange[next] - outputRange[next - 1]) * along;
}

const styles = StyleSheet.create({ still: { animationPlayState: 'paused' } as ViewStyle });
