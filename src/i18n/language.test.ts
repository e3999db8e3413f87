/** Sets the language as an app start would, on a device with the language `tag`. */
async function startOn(tag: string, { preferred, stored }: { preferred?: string; stored?: string } = {}) {
  jest.resetModules();
  jest.doMock('@/device/locale', () => ({ deviceLocale: { tag } }));
  jest.doMock('@/device/preferredLanguage', () => ({ preferredLanguage: () => preferred }));
  jest.doMock('@/state/keyValue', () => ({ retrieveData: async () => stored ?? null }));
  const { initLocalizataion } = await import('./language');
  await initLocalizataion();
  const [{ exclaim, strings }, { textsAreReady }, names, { t }] = await Promise.all([
    import('./strings'),
    import('./localized'),
    import('./locale'),
    import('./translator'),
  ]);
  await textsAreReady();
  return { exclaim, strings, ...names, title: t('app.profile.settings.language') };
}

test.each([
  ['en-GB', 'en_US', 'Cancel', 'en_US', 'Language'],
  ['es-ES', 'es_419', 'Cancelar', 'es_419', 'Language'],
  ['fr-FR', 'fr_FR', 'Annuler', 'fr_FR', 'Language'],
  ['it-IT', 'it_IT', 'Annulla', 'it_IT', 'Language'],
  ['de-AT', 'de_DE', 'Abbrechen', 'de_DE', 'Language'],
  ['pt-BR', 'en_US', 'Cancel', 'pt_PT', 'Language'],
  ['ru-RU', 'en_US', 'Cancel', 'ru_RU', 'Язык'],
])('a device in %s reads %s', async (tag, language, cancel, longName, title) => {
  const app = await startOn(tag);
  expect([app.strings.getLanguage(), app.strings.cancel]).toEqual([language, cancel]);
  expect([app.locale, app.longLocaleName]).toEqual([tag.replace('-', '_'), longName]);
  expect(app.title).toBe(title);
});

test("the app's own language setting wins; one without texts gives English", async () => {
  expect((await startOn('en-US', { preferred: 'fr_FR' })).strings.cancel).toBe('Annuler');
  expect((await startOn('fr-FR', { preferred: 'fr' })).strings.cancel).toBe('Cancel');
});

test('the language screen changes the translator alone', async () => {
  const app = await startOn('ru-RU', { stored: 'es' });
  expect([app.title, app.strings.getLanguage()]).toEqual(['Language', 'en_US']);
});

test('each language sets its exclamation mark in its own way', async () => {
  const exclaimed = async (tag: string) => {
    const { exclaim, strings } = await startOn(tag);
    return exclaim(strings.done);
  };
  expect([await exclaimed('en-US'), await exclaimed('es-MX'), await exclaimed('fr-FR')]).toEqual([
    'Done!',
    '¡Listo!',
    'Terminé\u00a0!',
  ]);
});
