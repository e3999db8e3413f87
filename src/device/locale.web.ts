const languages = navigator.languages.length ? navigator.languages : [navigator.language || 'en-US'];
const country = languages[0].split('-').find((part) => /^[A-Z]{2}$/.test(part)) ?? null;

/** How the browser speaks. Expo's own reading formats numbers to learn more of it, which takes a tenth of the start. */
export const deviceLocale = {
  tag: languages[0],
  languages: [...languages],
  country,
  metric: !['US', 'LR', 'MM'].includes(country ?? ''),
  temperatureUnit: country === 'US' ? ('fahrenheit' as const) : ('celsius' as const),
};

/** A page speaks as it was loaded. */
export const hasNewLanguage = () => false;
