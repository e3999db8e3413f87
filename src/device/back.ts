import { BackHandler } from 'react-native';

/**
 * Calls the handler when the phone's back button is pressed. The newest handler is called first; returning true ends
 * the press there. Returns a function that removes the handler.
 */
export function onBack(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** Needed in browsers only: on phones the navigation handles the back button itself. */
export const watchBrowserBack = (_goBack: () => boolean) => {};
