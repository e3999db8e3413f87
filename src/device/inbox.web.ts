import { openUrl } from './links';

/** A page can't tell which mail apps there are: the browser opens its usual one. */
export const openInbox = (_title: string): Promise<void> => openUrl('mailto:').then(() => {});
