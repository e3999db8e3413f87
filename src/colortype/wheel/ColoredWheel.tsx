import { moderateScale } from '@/ui/scale';
import { Path, Svg, type SvgProps } from '@/ui/svg';
import { useTheme } from '@/ui/UserThemeProvider';
import { sheetSize, wedgeOutline, wedgeStarts } from './wedges';

/** The wheel's width and height. It is smaller in low windows, to leave room for what is below. */
export const wheelSize = Math.min(moderateScale(sheetSize), sheetSize);

/** Eight wedges in the first eight colors. Wedges without a color stay empty. */
export function ColoredWheel({ colors, ...surface }: SvgProps & { colors: readonly string[] }) {
  return (
    <Sheet {...surface}>
      {wedgeStarts.map((start, i) => (
        <Wedge key={start} color={colors[i]} start={start} />
      ))}
    </Sheet>
  );
}

export const Sheet = (props: SvgProps) => (
  <Svg width={wheelSize} height={wheelSize} viewBox={`0 0 ${sheetSize} ${sheetSize}`} {...props} />
);

/** `start`: where the wedge begins, in degrees clockwise from the top. */
export function Wedge({ color = 'none', start = 0 }: { color?: string; start?: number }) {
  const { colors } = useTheme();
  return (
    <Path
      d={wedgeOutline}
      transform={`rotate(${start} ${sheetSize / 2} ${sheetSize / 2})`}
      fill={color}
      stroke={colors.white}
      strokeWidth={4}
      strokeLinejoin="round"
    />
  );
}
