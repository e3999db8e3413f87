/** Language, country and units of the phone in logic tests. A test can change them before it loads the tested code. */
export const deviceLocale = {
  tag: 'en-DE',
  languages: ['en-DE'],
  country: 'DE' as string | null,
  metric: true,
  temperatureUnit: 'celsius',
};
