import { useHandbooksContext } from '@/api/HandbooksProvider';
import { Apple, Hourglass, InvertedTriangle, Rectangle, Triangle } from './bodyTypeDrawings';
import { bodyTypeOption } from '../bodyTypes';

/** By the number of the body type's option. */
const drawings = [Hourglass, Triangle, InvertedTriangle, Rectangle, Apple];

/** The body type of a profile's `figure_type_id`, drawn small. Nothing for one that has no drawing. */
export function BodyTypeIcon({ figureTypeId }: { figureTypeId?: number | null }) {
  const { figureTypes } = useHandbooksContext();
  const Drawing = drawings[bodyTypeOption(figureTypeId, figureTypes)];
  return Drawing ? <Drawing active width={60} height={97} /> : null;
}
