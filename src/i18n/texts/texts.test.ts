import { createHash } from 'node:crypto';

import { settings } from '@/settings';

import { spareGerman } from '../spareTexts/de_DE';
import { spareEnglish } from '../spareTexts/en_US';
import { spareSpanish } from '../spareTexts/es_419';
import { spareFrench } from '../spareTexts/fr_FR';
import { spareItalian } from '../spareTexts/it_IT';
import { agreedTexts, sameAsEnglish } from './agreedWording';
import { deutchStrings } from './de_DE';
import { englishStrings } from './en_US';
import { spanishStrings } from './es_419';
import { frenchStrings } from './fr_FR';
import { italianStrings } from './it_IT';

type Fault = [pattern: RegExp, what: string];

const bound: Fault[] = [
  [/(\d|%[0-2]) \p{L}/u, 'a plain blank between a number and its word: use \\u00a0'],
  [/(^|\d|%[0-2]| )%(?![0-2])/, 'no \\u00a0 before "%"'],
  [/\.\.\./, 'three dots: use …'],
];

/** What each language's typography forbids. */
const typography: Record<string, Fault[]> = {
  en_US: [[/"/, 'straight quotation marks: use “ ”']],
  es_419: [
    [/(^|[?!](?![?!]))[^¿¡?!]*[?!]/, 'no ¿ or ¡ before its question or exclamation'],
    [/[¿¡][^?!]*$/, '¿ or ¡ without an end'],
  ],
  fr_FR: [
    ...bound,
    [/[^\u00a0?!:;»](?!(?<=\d):\d)[?!:;»]/, 'no \\u00a0 before ? ! : ; or »'],
    [/«(?!\u00a0)/, 'no \\u00a0 after «'],
    [/["“”„]/, 'other quotation marks than « »'],
  ],
  it_IT: [],
  de_DE: [
    ...bound,
    [/["”«»]|^[^„]*“|„[^“]*(„|$)|“[^„]*“/, 'other quotation marks than „ “'],
    [/—| - /, 'another dash than –'],
    [/[^\u00a0\n](?!(?<=\d)–\d)[…–]/, 'no \\u00a0 before … or –'],
  ],
};

/** Addresses follow no language. */
const addresses = /https?:\/\/\S+|[\w.+-]+@[\w-]+(\.[\w-]+)+/g;
/** The screen itself puts "!" after these, so that the Spanish "¡" stays open. */
const closedByScreen = ['yesIts', 'great'];
/** Translated freely, without the product's name. */
const withoutName = ['styleResults_virtualFittingRoom'];

const allEnglish = { ...englishStrings, ...spareEnglish };
const keys = Object.keys(allEnglish) as (keyof typeof allEnglish)[];
const words = (list: string) => list.trim().split(/\s+/);
const agreed = new Map(words(agreedTexts).map((entry) => entry.split(':') as [string, string]));

const checksum = (text: string) =>
  createHash('sha1').update(text.replace(settings.supportEmail, '{supportEmail}')).digest('hex').slice(0, 4);

test('the agreed English wording stands', () => {
  const now = keys.filter((key) => agreed.has(key)).map((key) => `${key}:${checksum(allEnglish[key])}`);
  expect(now.sort()).toEqual(words(agreedTexts).sort());
});

test('English keeps to its typography', () => {
  const free = keys.filter((key) => !agreed.has(key));
  expect(free.flatMap((key) => typographyFaults(key, allEnglish[key], 'en_US'))).toEqual([]);
});

test.each([
  ['es_419', { ...spanishStrings, ...spareSpanish }],
  ['fr_FR', { ...frenchStrings, ...spareFrench }],
  ['it_IT', { ...italianStrings, ...spareItalian }],
  ['de_DE', { ...deutchStrings, ...spareGerman }],
])('%s says the same as English, in its own typography', (language, texts) => {
  const kept = words(sameAsEnglish[language]);
  const faults = keys.flatMap((key) => {
    const [english, text] = [allEnglish[key], texts[key]];
    if (kept.includes(key)) return text === english ? [] : [`${key}: must read as in English`];
    if (english === '') return [];
    return [...differences(key, english, text), ...typographyFaults(key, text, language)];
  });
  expect(faults).toEqual([]);
});

function typographyFaults(key: string, text: string, language: string) {
  const end = language === 'es_419' && closedByScreen.includes(key) ? '!' : '';
  return typography[language]
    .filter(([pattern]) => pattern.test(text.replace(addresses, 'x') + end))
    .map(([, what]) => `${key}: ${what}`);
}

/** Placeholders, addresses, the blanks at both ends and the product's name must be alike in all languages. */
function differences(key: string, english: string, text: string) {
  const marks = (t: string) => [...(t.match(/%[0-2]/g) ?? []), ...(t.match(addresses) ?? [])].sort().join(' ');
  const names = (t: string) => (withoutName.includes(key) ? [] : ['Orvelle', 'ORVELLE'].filter((n) => t.includes(n)));
  const start = (t: string) => t.match(/^\s*/)?.[0].replaceAll('\u00a0', ' ');
  const end = (t: string) => t.match(/\s*$/)?.[0].replaceAll('\u00a0', ' ');
  const faults = [
    text === '' && 'is empty',
    marks(text) !== marks(english) && `has the placeholders "${marks(text)}", English "${marks(english)}"`,
    start(text) !== start(english) && !/^\u00a0%/.test(text) && 'begins with other blanks than English',
    end(text) !== end(english) && 'ends in other blanks than English',
    names(english).some((name) => !text.includes(name)) && "lacks the product's name",
  ];
  return faults.filter((fault) => fault !== false).map((fault) => `${key}: ${fault}`);
}
