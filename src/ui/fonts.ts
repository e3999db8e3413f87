import { isAndroid } from '@/device/platform';

/** The phone's own font. The others are built into the app under the names that the text styles use: see app.json. */
export const systemFont: string = isAndroid ? 'Roboto_medium' : 'System';
/** For the stylist's words and other longer texts. Android's own serif has the right weight. */
export const serifFont: string = isAndroid ? 'serif' : 'ui-serif';
