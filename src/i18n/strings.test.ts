import { createLocalizaedString, type LanguageKey, switchTexts } from './localized';
import { fill, hasText, strings } from './strings';

beforeEach(() => void jest.useFakeTimers());

/** Switches the language. The time is enough for all attempts to load texts. */
async function speak(language: LanguageKey) {
  void switchTexts(language);
  await jest.advanceTimersByTimeAsync(3_000);
}

test('a value is put into a text as it is', () => {
  expect(fill("We've found %0 products for you", 12)).toBe("We've found 12 products for you");
  expect(fill('%0 asks %1. %0', '$&%1@mail.com', 'Ann')).toBe('$&%1@mail.com asks Ann. %0');
});

test('what a translation lacks reads in English; an empty text is a text', async () => {
  const missing = () => Promise.reject(new Error('offline'));
  const fr_FR = async () => ({ joined: '' }) as { joined: string; more: string };
  const texts = createLocalizaedString({
    en_US: { joined: ' of ', more: 'More' },
    es_419: missing,
    fr_FR,
    it_IT: missing,
    de_DE: missing,
  });

  await speak('es_419');
  expect([texts.getLanguage(), texts.joined]).toEqual(['en_US', ' of ']);

  await speak('fr_FR');
  expect([texts.getLanguage(), texts.joined, texts.more]).toEqual(['fr_FR', '', 'More']);
});

test('the texts of a screen that loads later speak the language too', async () => {
  await speak('de_DE');
  const own = async () => ({ close: 'Zu' });
  const texts = createLocalizaedString({ en_US: { close: 'Shut' }, es_419: own, fr_FR: own, it_IT: own, de_DE: own });
  await jest.advanceTimersByTimeAsync(0);
  expect(texts.close).toBe('Zu');
});

test("only a text's own key counts as one", () => {
  expect(['lips', 'nose', 'getLanguage', 'toString'].map(hasText)).toEqual([true, false, false, false]);
  expect(strings.lips).toBeTruthy();
});
