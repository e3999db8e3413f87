import { deutchStrings } from '../../src/i18n/texts/de_DE';
import { englishStrings } from '../../src/i18n/texts/en_US';
import { spanishStrings } from '../../src/i18n/texts/es_419';
import { frenchStrings } from '../../src/i18n/texts/fr_FR';
import { italianStrings } from '../../src/i18n/texts/it_IT';
import { colorTypes, colorTypeTitle } from './colorTypes';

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
  expect(colorTypes.map((type) => colorTypeTitle(type, locale))).toEqual(keys.map((key) => texts[key]));
});
