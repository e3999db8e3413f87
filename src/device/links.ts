import * as Linking from 'expo-linking';
import { isRestarted } from './restart';

/** The app link ("kivapp://…") that started the app. After a restart the phone tells it again, but it has been followed. */
export const initialLink = async (): Promise<string | null> => ((await isRestarted()) ? null : Linking.getInitialURL());

/** App links that arrive while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Opens an address in the browser, the mail app or wherever it belongs; false when nothing can open it. */
export const openUrl = (url: string): Promise<boolean> =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );
