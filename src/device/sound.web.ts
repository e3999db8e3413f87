/** Plays a sound of the app once. The function it gives back ends it. */
export function playSound(source: number): () => void {
  const player = new Audio(String(source));
  player.play().catch(() => {}); // some browsers hold sounds back
  return () => player.pause();
}
