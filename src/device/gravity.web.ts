export type Gravity = { x: number; y: number; z: number };

/** Where down is, in g along the phone's short (x) and long (y) side and through its screen (z), every `ms`. Without a sensor the phone counts as held upright. */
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
