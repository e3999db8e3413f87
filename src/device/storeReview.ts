import { isAvailableAsync, requestReview } from 'expo-store-review';
import { settings } from '@/settings';
import { openWebPage } from './webPages';

/** Offers to rate the app: in the phone's own dialog or, where there is none, on its page in the store. Never fails. */
export async function askForReview(): Promise<void> {
  const openStore = () => openWebPage(settings.storeUrl);
  const hasDialog = await isAvailableAsync().catch(() => false);
  if (hasDialog) await requestReview().catch(openStore);
  else openStore();
}
