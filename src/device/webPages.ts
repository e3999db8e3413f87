import { isWebPage } from '@/general/isWebPage';
import { openUrl } from './links';

/** Opens a web page in the phone's browser. Any other address is ignored. */
export const openWebPage = (url: string | null | undefined) => void (isWebPage(url) && openUrl(url));
