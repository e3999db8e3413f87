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
  /** The number of the body type's option. One that isn't known shows nothing. */
  figure: number;
  isSelected?: boolean;
}

/** A body type, tinted when chosen. It is higher than a row: the row cuts off head and legs. */
export function FigureImage({ figure, isSelected = false }: Props) {
  const { colors } = useTheme();
  const { Drawing, ...box } = drawings[figure] ?? {};
  return Drawing ? (
    <Drawing {...box} active={isSelected} activeColor={selectedColor} inactiveColor={colors.linen2} />
  ) : null;
}
