import { addScreenshotListener } from 'expo-screen-capture';

/** Calls the listener at each screenshot that the user takes. */
export function onScreenshot(listener: () => void): () => void {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}
