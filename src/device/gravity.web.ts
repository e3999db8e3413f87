export type Gravity = { x: number; y: number; z: number };

/** Reports gravity every `ms` milliseconds, as on phones. A device without a sensor counts as upright. */
export function watchGravity(report: (gravity: Gravity) => void, ms = 500): () => void {
  let last = { x: 0, y: 1, z: 0 };
  const read = ({ accelerationIncludingGravity: g }: DeviceMotionEvent) => {
    if (g?.x != null && g.y != null) last = { x: g.x / 9.81, y: g.y / 9.81, z: -(g.z ?? 0) / 9.81 };
  };
  addEventListener('devicemotion', read);
  const timer = setInterval(() => report(last), ms);
  return () => {
    clearInterval(timer);
    removeEventListener('devicemotion', read);
  };
}
