const languages = navigator.languages.length ? navigator.languages : [navigator.language || 'en-US'];
const country = languages[0].split('-').find((part) => /^[A-Z]{2}$/.test(part)) ?? null;

/**
 * The browser's language and units. Expo's own function formats numbers to find out more, which takes a tenth of the
 * start.
 */
export const deviceLocale = {
  tag: languages[0],
  languages: [...languages],
  country,
  metric: !['US', 'LR', 'MM'].includes(country ?? ''),
  temperatureUnit: country === 'US' ? ('fahrenheit' as const) : ('celsius' as const),
};

/** Needed on phones only: a page keeps the language with which it was loaded. */
export const hasNewLanguage = () => false;
