import { openUrl } from './links';

/** A browser has tabs: the page gets one of its own. */
export const openInAppBrowser = async (url: string): Promise<void> => void (await openUrl(url));
export const closeInAppBrowser = async (): Promise<void> => {};
