import { getLocales } from 'expo-localization';

const [first, ...others] = getLocales();
const country = first?.regionCode ?? null;

/** How the device speaks and measures, read once at start. iPhones restart their apps when these change. */
export const deviceLocale = {
  /** For example "de-DE", or "fr" where the region is open. */
  tag: first?.languageTag ?? 'en-US',
  languages: [first, ...others].map((locale) => locale?.languageTag ?? 'en-US'),
  country,
  metric: !['US', 'LR', 'MM'].includes(country ?? ''),
  temperatureUnit: first?.temperatureUnit ?? (country === 'US' ? 'fahrenheit' : 'celsius'),
};

/** Whether the user has set the phone to another language since. */
export const hasNewLanguage = () => getLocales()[0]?.languageTag !== first?.languageTag;
