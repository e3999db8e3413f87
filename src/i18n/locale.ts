import { deviceLocale } from '@/device/locale';

/** The device's locale, as "es_MX". */
export const locale = deviceLocale.tag.replaceAll('-', '_');

/** Its language, as "es": picks date forms and content tables, also where the interface has no texts in it. */
export const shortLocaleName = locale.split('_')[0];

const regions: Record<string, string> = { en: 'US', es: '419' };

/** Language and region as the backend wants them, as "es_419": the region follows from the language alone. */
export const longLocaleName = `${shortLocaleName}_${regions[shortLocaleName] ?? shortLocaleName.toUpperCase()}`;
