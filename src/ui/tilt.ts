/** What a reading of gravity says about a phone that should be held upright. Only the angle counts, not the unit. */
export function judgeTilt({ x, y }: { x: number; y: number }, trackHeight: number) {
  const degrees = Math.abs((Math.atan2(-y, -x) * 180) / Math.PI); // 90 is upright, upside down too
  const middle = trackHeight / 2;
  const position = Math.min((degrees / 90) ** 3 * middle, trackHeight);
  return { position, isUpright: Math.abs(position - middle) / trackHeight <= 0.1 };
}
