import { useEffect, useState } from 'react';
import { type Gravity, watchGravity } from '@/device/gravity';

/**
 * Whether the phone is held sideways. A phone that lies flat, as above a table, only has to lean more to its side than
 * to its end.
 */
export const isSideways = ({ x, y, z }: Gravity) => Math.abs(x) > 0.8 || (z < -0.8 && Math.abs(x) > Math.abs(y));

export function useIsLandscape(): boolean {
  const [isLandscape, setIsLandscape] = useState(false);
  useEffect(() => watchGravity((gravity) => setIsLandscape(isSideways(gravity))), []);
  return isLandscape;
}
