import { openUrl } from './links';

/** A page can't look for mail apps: the browser opens the one it knows. */
export const openInbox = (_title: string): Promise<void> => openUrl('mailto:').then(() => {});
