import * as Linking from 'expo-linking';
import { isRestarted } from './restart';

/**
 * Resolves to the app link ("kivapp://…") that started the app. After `restartApp` the phone reports the same link
 * again, so it is ignored.
 */
export const initialLink = async (): Promise<string | null> => ((await isRestarted()) ? null : Linking.getInitialURL());

/** Calls the listener with each app link that arrives while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/**
 * Opens an address in the browser, the mail app or whatever is meant for it. Resolves to false if nothing can open it.
 */
export const openUrl = (url: string): Promise<boolean> =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );
