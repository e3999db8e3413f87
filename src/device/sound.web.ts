/** Plays one of the app's sounds once. Returns a function that stops it. */
export function playSound(source: number): () => void {
  const player = new Audio(String(source));
  player.play().catch(() => {}); // some browsers block sounds
  return () => player.pause();
}
