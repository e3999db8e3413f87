import { isAvailableAsync, requestReview } from 'expo-store-review';
import { settings } from '@/settings';
import { openWebPage } from './webPages';

/** Opens the app's page in the store. For buttons that promise exactly this, as the phone's own dialog may not show. */
export const openStore = () => openWebPage(settings.storeUrl);

/**
 * Invites the user to rate the app: in the phone's own dialog or, if there is none, on the app's page in the store.
 * The phone decides whether its dialog shows, a few times a year at most, and doesn't tell. Never rejects.
 */
export async function askForReview(): Promise<void> {
  const hasDialog = await isAvailableAsync().catch(() => false);
  if (hasDialog) await requestReview().catch(openStore);
  else openStore();
}
