/** A page doesn't learn of screenshots. Tests send a "screenshot" event to the window. */
export function onScreenshot(listener: () => void): () => void {
  window.addEventListener('screenshot', listener);
  return () => window.removeEventListener('screenshot', listener);
}
