import { useId } from 'react';
import { Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/ui/svg';
import { Sweep } from './motion/Sweep';

interface Props {
  primaryColor?: string;
  secondaryColor?: string;
  /** One round of the sweep, in milliseconds. */
  duration?: number;
  width?: number;
  height?: number;
  /** The line along which the band moves, in percent of the drawing. */
  x1?: string;
  y1?: string;
  x2?: string;
  y2?: string;
  /** Which shapes show. */
  type: keyof typeof presets;
  style?: StyleProp<ViewStyle>;
}

const startWindow = Dimensions.get('window');

/** Grey shapes in place of what is still loading, with a band of another grey moving across. */
export function ContentLoader({
  primaryColor = '#eeeeee',
  secondaryColor = '#dddddd',
  duration = 2000,
  width = startWindow.width,
  height = startWindow.height,
  x1 = '0',
  y1 = '0',
  x2 = '100%',
  y2 = '0',
  type,
  style,
}: Props) {
  const line = [x1, y1, x2, y2].map((end) => parseFloat(end) / 100);
  const strip = bandStrip(line);
  const id = useId();
  return (
    <View style={[styles.drawing, { width, height }, style]}>
      {presets[type]
        .filter(({ left, top }) => left < width && top < height)
        .map((shape) => (
          <View
            key={`${shape.left} ${shape.top}`}
            style={[
              styles.shape,
              { ...shape, backgroundColor: primaryColor },
              { width: Math.min(shape.width, width - shape.left), height: Math.min(shape.height, height - shape.top) },
            ]}
          >
            <Sweep
              from={-2 * strip.step * width}
              to={strip.step * width}
              duration={duration}
              style={[styles.strip, { left: -shape.left - width, top: -shape.top }]}
            >
              <Svg width={3 * width} height={height}>
                <Defs>
                  <LinearGradient id={id} {...strip.line}>
                    <Stop offset={0} stopColor={primaryColor} />
                    <Stop offset={0.5} stopColor={secondaryColor} />
                    <Stop offset={1} stopColor={primaryColor} />
                  </LinearGradient>
                </Defs>
                <Rect width={3 * width} height={height} fill={`url(#${id})`} />
              </Svg>
            </Sweep>
          </View>
        ))}
    </View>
  );
}

/**
 * The band is drawn once, on a strip as high as the drawing and three times as wide, and the strip moves: from two
 * steps before the drawing to one step behind it. So nothing shows during the first third of a round.
 */
function bandStrip([x1, y1, x2, y2]: number[]) {
  const [along, down] = [x2 - x1, y2 - y1];
  const length = along ** 2 + down ** 2;
  // on a strip three times as wide, the same slope needs another line
  const stretch = length / (9 * along ** 2 + down ** 2);
  const start = (1 + x1) / 3;
  return { step: length / along, line: { x1: start, y1, x2: start + 3 * along * stretch, y2: y1 + down * stretch } };
}

const cell = startWindow.width / 2 - 12;
const cellHeight = cell + 36;

const presets = {
  /** Two columns of three cards. */
  products: [8, cellHeight + 16, 2 * cellHeight + 24].flatMap((top) =>
    [8, cell + 16].map((left) => ({ left, top, width: cell, height: cellHeight })),
  ),
};

const styles = StyleSheet.create({
  drawing: { overflow: 'hidden' },
  shape: { position: 'absolute', borderRadius: 5, overflow: 'hidden' },
  strip: { position: 'absolute' },
});
