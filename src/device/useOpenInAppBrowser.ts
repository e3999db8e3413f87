import { isWebPage } from '@/general/isWebPage';
import { openInAppBrowser } from './inAppBrowser';

/** Returns a function that shows a shop's page over the app. The address comes from outside, so only web pages open. */
export const useOpenInAppBrowser = () => openWebPage;

const openWebPage = async (url: string | null | undefined): Promise<void> => {
  if (isWebPage(url)) await openInAppBrowser(url);
};
