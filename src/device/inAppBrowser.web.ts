import { openUrl } from './links';

/** Opens the page in a new tab. */
export const openInAppBrowser = async (url: string): Promise<void> => void (await openUrl(url));
export const closeInAppBrowser = async (): Promise<void> => {};
