import { getLocales } from 'expo-localization';

const [first, ...others] = getLocales();
const country = first?.regionCode ?? null;

/** The device's language and units, read once at the start. iPhones restart the app when these change. */
export const deviceLocale = {
  /** For example "de-DE", or "fr" without a region. */
  tag: first?.languageTag ?? 'en-US',
  languages: [first, ...others].map((locale) => locale?.languageTag ?? 'en-US'),
  country,
  metric: !['US', 'LR', 'MM'].includes(country ?? ''),
  temperatureUnit: first?.temperatureUnit ?? (country === 'US' ? 'fahrenheit' : 'celsius'),
};

/** Whether the user has changed the phone's language since the start. */
export const hasNewLanguage = () => getLocales()[0]?.languageTag !== first?.languageTag;
