import { Apple, Hourglass, InvertedTriangle, Rectangle, Triangle } from './bodyTypeDrawings';

const bodyTypeIconsMap: Partial<Record<number, typeof Apple>> = {
  1: Triangle,
  2: Rectangle,
  3: InvertedTriangle,
  4: Hourglass,
  8: Apple,
};

/** The body type of a profile's `figure_type_id`, drawn small. Nothing for one that has no drawing. */
export function BodyTypeIcon({ figureTypeId }: { figureTypeId?: number | null }) {
  const Drawing = bodyTypeIconsMap[figureTypeId ?? 0];
  return Drawing ? <Drawing active width={60} height={97} /> : null;
}
