import { useTheme } from '@/ui/UserThemeProvider';
import { Apple, Hourglass, InvertedTriangle, Rectangle, Triangle } from './parts/bodyTypeDrawings';

const selectedColor = 'rgba(248, 84, 93, 0.3)';

const drawings = [
  { Drawing: Hourglass, width: 74, height: 124 },
  { Drawing: Triangle, width: 74, height: 124 },
  { Drawing: InvertedTriangle, width: 74, height: 124 },
  { Drawing: Rectangle, width: 64, height: 114, style: { top: -4 } },
  { Drawing: Apple, width: 64, height: 114, style: { top: -4, marginRight: 4 } },
];

interface Props {
  /** The option's number of a body type. Unknown numbers show nothing. */
  figure: number;
  isSelected?: boolean;
}

/** The drawing of a body type, tinted when selected. It is higher than a row, which cuts off head and legs. */
export function FigureImage({ figure, isSelected = false }: Props) {
  const { colors } = useTheme();
  const { Drawing, ...box } = drawings[figure] ?? {};
  return Drawing ? (
    <Drawing {...box} active={isSelected} activeColor={selectedColor} inactiveColor={colors.linen2} />
  ) : null;
}
