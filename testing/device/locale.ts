/** How logic tests' phone speaks and measures; a test may change it before it loads what it tests. */
export const deviceLocale = {
  tag: 'en-DE',
  languages: ['en-DE'],
  country: 'DE' as string | null,
  metric: true,
  temperatureUnit: 'celsius',
};
