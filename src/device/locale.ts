import { getLocales } from 'expo-localization';

const [first, ...others] = getLocales();
const country = first?.regionCode ?? null;

/** How the device speaks and measures, read once at start: a phone restarts its apps when these change. */
export const deviceLocale = {
  /** For example "de-DE", or "fr" where the region is open. */
  tag: first?.languageTag ?? 'en-US',
  languages: [first, ...others].map((locale) => locale?.languageTag ?? 'en-US'),
  country,
  metric: !['US', 'LR', 'MM'].includes(country ?? ''),
  temperatureUnit: first?.temperatureUnit ?? (country === 'US' ? 'fahrenheit' : 'celsius'),
};
