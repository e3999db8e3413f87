import { Path, Svg } from '@/ui/svg';
import type { Layer, LoaderDrawing } from './drawing';

/** Draws one layer of a loader. */
export function LayerMarks({ size: [width, height], marks }: Pick<LoaderDrawing, 'size'> & Pick<Layer, 'marks'>) {
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} aria-hidden>
      {marks.map((mark) => (
        <Path key={mark.d} {...mark} />
      ))}
    </Svg>
  );
}
