import { openUrl } from './links';

/** Whether an address from outside leads to a web page, not to another app or into this page. */
export const isWebPage = (url: string | null | undefined): url is string => /^https?:\/\//i.test(url ?? '');

/** Opens a web page in the phone's browser; any other address does nothing. */
export const openWebPage = (url: string | null | undefined) => void (isWebPage(url) && openUrl(url));
