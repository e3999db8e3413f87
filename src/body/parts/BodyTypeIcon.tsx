import { useHandbooksContext } from '@/api/HandbooksProvider';
import { bodyTypeOption } from '../bodyTypes';
import { Apple, Hourglass, InvertedTriangle, Rectangle, Triangle } from './bodyTypeDrawings';

/** By the option's number of the body type. */
const drawings = [Hourglass, Triangle, InvertedTriangle, Rectangle, Apple];

/** A small drawing of the body type for a profile's `figure_type_id`. Nothing if there is no drawing. */
export function BodyTypeIcon({ figureTypeId }: { figureTypeId?: number | null }) {
  const { figureTypes } = useHandbooksContext();
  const Drawing = drawings[bodyTypeOption(figureTypeId, figureTypes)];
  return Drawing ? <Drawing active width={60} height={97} /> : null;
}
