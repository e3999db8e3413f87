import { openInAppBrowser } from './inAppBrowser';
import { isWebPage } from '@/general/isWebPage';

/** Gives the operation that shows a shop's page over the app. Its address came from outside: only web pages open. */
export const useOpenInAppBrowser = () => openWebPage;

const openWebPage = async (url: string | null | undefined): Promise<void> => {
  if (isWebPage(url)) await openInAppBrowser(url);
};
