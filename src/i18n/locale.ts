import { deviceLocale } from '@/device/locale';

/** The device's locale, such as "es_MX". */
export const locale = deviceLocale.tag.replaceAll('-', '_');

/**
 * Only its language, such as "es". Dates and content tables use it, even if the interface has no texts in that
 * language.
 */
export const shortLocaleName = locale.split('_')[0];

const regions: Record<string, string> = { en: 'US', es: '419' };

/** Language and region as the backend expects them, such as "es_419". The region depends on the language alone. */
export const longLocaleName = `${shortLocaleName}_${regions[shortLocaleName] ?? shortLocaleName.toUpperCase()}`;
