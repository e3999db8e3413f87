/** The app's texts in the other languages. Each table loads when the device needs it. */
export const translations = {
  es_419: async () => (await import('./es_419')).spanishStrings,
  fr_FR: async () => (await import('./fr_FR')).frenchStrings,
  it_IT: async () => (await import('./it_IT')).italianStrings,
  de_DE: async () => (await import('./de_DE')).deutchStrings,
};
