import { deutchStrings } from '../../src/i18n/texts/de_DE';
import { englishStrings } from '../../src/i18n/texts/en_US';
import { spanishStrings } from '../../src/i18n/texts/es_419';
import { frenchStrings } from '../../src/i18n/texts/fr_FR';
import { italianStrings } from '../../src/i18n/texts/it_IT';
import catalog from '../content/catalog.json';
import { colorTypes } from '../content/colorTypes';
import { titles } from '../content/titles';
import { verdictTexts } from '../content/verdictTexts';
import { startBackend } from '../testClient';
import { titlesIn } from './translate';

const seasons = ['Winter', 'Summer', 'Spring', 'Autumn'];
const kinds = [
  ['true', 'deep', 'bright', 'cold'],
  ['true', 'soft', 'light', 'cold'],
  ['true', 'light', 'warm', 'bright'],
  ['true', 'warm', 'soft', 'deep'],
];
const keys = seasons.flatMap((season, i) => kinds[i].map((kind) => `${kind}${season}`)) as 'trueWinter'[];

test.each([
  ['en_US', englishStrings],
  ['es_419', spanishStrings],
  ['fr_FR', frenchStrings],
  ['it_IT', italianStrings],
  ['de_DE', deutchStrings],
])('in %s the color types have the names that the app describes them by', (locale, texts) => {
  expect(colorTypes.map(({ title }) => titlesIn(locale)(title))).toEqual(keys.map((key) => texts[key]));
});

test('every title of the handbooks is there in all languages', async () => {
  const { app } = startBackend();
  const read = async (locale: string) => {
    const reply = await app.request('/api/v2/handbooks', { headers: { 'X-Pell-Device-Locale': locale } });
    return (await reply.json()) as Record<string, { title: string }[]>;
  };
  const [english, german] = [await read('en_US'), await read('de_DE')];
  expect(german.clothing_categories[1].title).toBe('Schuhe');
  const own = new Set(['partners', 'age_groups']); // names and numbers
  const shown = Object.entries(english).flatMap(([list, records]) =>
    Array.isArray(records) && !own.has(list) ? records.map(({ title }) => title) : [],
  );
  expect(shown.filter((title) => !titles[title])).toEqual([]);
});

test('the style tips are there in all languages', async () => {
  const { app } = startBackend();
  const read = async (locale: string) => {
    const reply = await app.request('/api/v2/handbooks/figure_problem_solutions', {
      headers: { 'X-Pell-Device-Locale': locale },
    });
    const articles = (await reply.json()) as { article_text: string }[];
    return articles.flatMap(({ article_text }) => article_text.split('\n'));
  };
  const [english, german] = [await read('en_US'), await read('de_DE')];
  expect(german[0]).toBe('<b>Ein Knoten, und du bist fertig</b>');
  expect(german.filter((line, i) => line === english[i] && !/^(<\w+>)+$/.test(line))).toEqual([]);
});

test('why a garment suits the user or doesn’t is told in their language', async () => {
  const { call, signIn } = startBackend();
  const { access_token } = await signIn('ann@example.com');
  const read = async (path: string) =>
    (await call(`GET user_clothing_items${path}`, undefined, access_token, { 'X-Pell-Device-Locale': 'de_DE' })).body;
  const { items } = await read('?limit=1');
  const { message_4 } = (await read(`/${items[0].image_id}`)).compatibility.score_compatibility_v2;
  const reasons = Object.values(catalog.verdicts.reasons).flatMap((each) => Object.values(each));
  expect(reasons.map(titlesIn('de_DE'))).toContain(message_4);
  expect(reasons.filter((reason) => !verdictTexts[reason])).toEqual([]);
});
