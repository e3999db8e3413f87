/**
 * Where the dot of the tilt gauge stands, and whether the phone is upright, by a gravity reading. Only the angle
 * counts, so the unit doesn't matter.
 */
export function judgeTilt({ x, y }: { x: number; y: number }, trackHeight: number) {
  const degrees = Math.abs((Math.atan2(-y, -x) * 180) / Math.PI); // 90 is upright, or upside down
  const middle = trackHeight / 2;
  const position = Math.min((degrees / 90) ** 3 * middle, trackHeight);
  return { position, isUpright: Math.abs(position - middle) / trackHeight <= 0.1 };
}
