import { isAvailableAsync, requestReview } from 'expo-store-review';
import { settings } from '@/settings';
import { openWebPage } from './webPages';

/** For a button that promises it. */
export const openStore = () => openWebPage(settings.storeUrl);

/**
 * Offers to rate the app, at a good moment: in the phone's own dialog or, where there is none, on its page in the store.
 * The phone decides whether the dialog shows, a few times a year at most, and doesn't tell. Never fails.
 */
export async function askForReview(): Promise<void> {
  const hasDialog = await isAvailableAsync().catch(() => false);
  if (hasDialog) await requestReview().catch(openStore);
  else openStore();
}
