import { BackHandler } from 'react-native';

/** Hears the phone's back button. A handler that answers true has dealt with the press; the newest is asked first. */
export function onBack(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** On phones the navigation hears the back button by itself. */
export const watchBrowserBack = (_goBack: () => boolean) => {};
