import { useEffect, useId, useState } from 'react';
import { Dimensions, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { ClipPath, Defs, G, LinearGradient, Rect, Stop } from 'react-native-svg';
import { prefersReducedMotion } from './motion/reducedMotion';

interface Props {
  primaryColor?: string;
  secondaryColor?: string;
  /** One round of the sweep, in milliseconds. */
  duration?: number;
  width?: number;
  height?: number;
  /** The line along which the lighter band moves. */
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
  type,
  style,
  ...line
}: Props) {
  const id = useId();
  return (
    <Svg width={width} height={height} style={style}>
      <Defs>
        <ClipPath id={`${id}shapes`}>
          {presets[type].map((shape) => (
            <Rect key={`${shape.x} ${shape.y}`} {...shape} />
          ))}
        </ClipPath>
      </Defs>
      <Sweep id={`${id}sweep`} colors={[primaryColor, secondaryColor, primaryColor]} duration={duration} line={line} />
      <G clipPath={`url(#${id}shapes)`}>
        <Rect width={width} height={height} fill={`url(#${id}sweep)`} />
      </G>
    </Svg>
  );
}

interface SweepProps {
  id: string;
  colors: string[];
  duration: number;
  line: Pick<Props, 'x1' | 'y1' | 'x2' | 'y2'>;
}

/** Only this small part is drawn again at each frame. */
function Sweep({ id, colors, duration, line: { x1 = '0', y1 = '0', x2 = '100%', y2 = '0' } }: SweepProps) {
  const offsets = useSweep(duration);
  return (
    <Defs>
      <LinearGradient id={id} x1={x1} y1={y1} x2={x2} y2={y2}>
        {offsets.map((offset, i) => (
          <Stop key={i} offset={offset} stopColor={colors[i]} />
        ))}
      </LinearGradient>
    </Defs>
  );
}

/** Where the band stands at part `t` of a round. It rests for the first third. */
export const sweepOffsets = (t: number) => [-2, -1.5, -1].map((start) => Math.min(Math.max(start + 3 * t, 0), 1));

function useSweep(duration: number) {
  const [offsets, setOffsets] = useState([0.0001, 0.0002, 0.0003]);
  useEffect(() => {
    if (prefersReducedMotion()) return;
    const start = Date.now();
    let frame = requestAnimationFrame(function draw() {
      const next = sweepOffsets(((Date.now() - start) % duration) / duration);
      if (next[0] !== next[2]) setOffsets(next);
      frame = requestAnimationFrame(draw);
    });
    return () => cancelAnimationFrame(frame);
  }, [duration]);
  return offsets;
}

const cell = startWindow.width / 2 - 12;
const cellHeight = cell + 36;

const presets = {
  /** Two columns of three cards. */
  products: [8, cellHeight + 16, 2 * cellHeight + 24].flatMap((y) =>
    [8, cell + 16].map((x) => ({ x, y, width: cell, height: cellHeight, rx: 5, ry: 5 })),
  ),
};
