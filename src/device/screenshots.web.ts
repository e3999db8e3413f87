/** A page isn't told of screenshots; tests send a "screenshot" event to the window. */
export function onScreenshot(listener: () => void): () => void {
  window.addEventListener('screenshot', listener);
  return () => window.removeEventListener('screenshot', listener);
}
