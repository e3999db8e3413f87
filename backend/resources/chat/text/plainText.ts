import catalog from '../../../content/catalog.json';
import chat from '../../../content/chat.json';
import chatAnswers from '../../../content/chatAnswers.json';
import chatWords from '../../../content/chatWords.json';
import closetWords from '../../../content/closetWords.json';
import quizzes from '../../../content/quizzes.json';
import spelling from '../../../content/spelling.json';

/** Typed text in the form in which words are looked up: lower case, singular, and its slips of the keyboard mended. */

/** A pair of shorts has little to do with "short", and what works nothing with work. */
const plurals = /^(shes|shorts|tights|flats|shades|laces|works)$/;
const singular = (word: string) =>
  plurals.test(word)
    ? word
    : word
        .replace(/(?<=scar|shel|hal|loa|wol|cal|sel)ves$/, 'f')
        .replace(/(?<=ss|sh|ch)es$/, '')
        .replace(/(?<=\w\w[^su])s$/, '');

const wordsOf = (text: string) => text.replace(/[.!?;:]/g, ',').match(/[a-zé]+|\d+|,/g) ?? [];
const lower = (text: string) =>
  text
    .toLowerCase()
    .replace(/['’]/g, '')
    .replace(/(?<!\b(?:have|own|got|my|with|of) )(\b\d{2,}) tops\b/g, '$1 max') // "a belt, 30 tops"
    .replace(/[👍❤😍🥰😊🙏🎉🔥]/gu, ' great ');
const wordsIn = (content: object) => wordsOf(lower(JSON.stringify(content))).map(singular);

/** The words that people use most, in this order. */
const common = spelling.common.split(' ');

/** What can be meant by a slip, by its first letter, since that is nearly always right; the most common words first. */
const meant: Partial<Record<string, string[]>> = {};
for (const word of new Set([...common, ...wordsIn({ ...chatWords, ...closetWords, real_words: '' })]))
  if (word.length > 3) (meant[word[0]] ??= []).push(word);

/** A word that our own texts use is spelled as it's meant. */
const texts = [chatWords, closetWords, chat, chatAnswers, catalog, quizzes];
const known = new Set([...common, ...spelling.rare.split(' '), ...texts.flatMap(wordsIn)]);

const keyboard = ['qwertyuiop', 'asdfghjkl', ' zxcvbnm'];
const placeOf = (letter: string) => {
  const row = keyboard.findIndex((keys) => keys.includes(letter));
  return [row, keyboard[row]?.indexOf(letter) + row / 2];
};
const areNeighbors = (a = '', b = '') => {
  const [[row, column], [otherRow, otherColumn]] = [placeOf(a), placeOf(b)];
  return Math.abs(row - otherRow) <= 1 && Math.abs(column - otherColumn) <= 1;
};
const isVowel = (letter: string) => 'aeiouy'.includes(letter);

/** One slip: two letters swapped, one left out, doubled, or hit beside its key, or a vowel that sounds like the right one. */
function isSlipOf(word: string, typed: string) {
  let at = 1;
  while (at < typed.length && typed[at] === word[at]) at++;
  const [is, should] = [typed.slice(at), word.slice(at)];
  if (!is) return should.length === 1;
  const isSwapped = is[0] === should[1] && is[1] === should[0] && is.slice(2) === should.slice(2);
  const isMissing = is === should.slice(1);
  const isBeside = areNeighbors(is[0], should[0]) || is[0] === is[1];
  const isExtra = is.slice(1) === should && (isBeside || areNeighbors(is[0], typed[at - 1]));
  const isOther = is.slice(1) === should.slice(1) && (isBeside || (isVowel(is[0]) && isVowel(should[0])));
  return isSwapped || isMissing || isExtra || isOther;
}

/** Returns the same function with a memory: each text is worked out only once. */
function workedOutOnce(work: (text: string) => string) {
  const known = new Map<string, string>();
  return (text: string) => {
    const found = known.get(text) ?? work(text);
    known.set(text, found);
    return found;
  };
}

const colors = new Set([
  ...Object.keys(catalog.colors),
  ...Object.values(chatWords.colors).flatMap(({ words }) => words),
]);
const nearly = /^(.+?)(?:y|ish)$/;

const mended = workedOutOnce((typed) => {
  if (/^\d+$/.test(typed)) return typed; // 355 isn't 35
  const color = nearly.exec(typed)?.[1] ?? ''; // "mustardy"
  if (colors.has(color)) return color;
  // "hiii", "goood"
  const ways = [typed, typed.replace(/(.)\1{2,}/g, '$1$1'), typed.replace(/(.)\1+/g, '$1')].map(singular);
  const word = ways.find((way) => known.has(way)) ?? ways[1];
  if (known.has(word) || word.length < 4) return word;
  return meant[word[0]]?.find((other) => isSlipOf(other, word)) ?? word;
});

/** The most words that a phrase in our tables has. */
const longest = 4;

/** Splits into single words, but keeps phrases that the table has. */
export function phrasesOf(words: readonly string[], table: ReadonlyMap<string, unknown>): string[] {
  const phrases: string[] = [];
  for (let at = 0; at < words.length; ) {
    let end = Math.min(at + longest, words.length);
    while (end > at + 1 && !table.has(words.slice(at, end).join(' '))) end--;
    phrases.push(words.slice(at, end).join(' '));
    at = end;
  }
  return phrases;
}

const thingAsked = / (?:what|how) about (?:the|an?|some|those) (\S+) (?:, )?$/;

/** "What about the flurbel?" asks for something that we never heard of. */
export function asksForUnknown(text: string) {
  const [, word] = thingAsked.exec(text) ?? [];
  return word !== undefined && !known.has(word);
}

const spelled = (text: string) => wordsOf(lower(text)).map(mended);
const shortForms = new Map(
  Object.entries(chatWords.short).map(([short, long]) => [spelled(short).join(' '), spelled(long).join(' ')]),
);

/** " do you have a black dress , please ": between spaces, and each end of a clause is a comma. */
export const plain = (text: string) =>
  ` ${phrasesOf(spelled(text), shortForms)
    .map((phrase) => shortForms.get(phrase) ?? phrase)
    .join(' ')} `;

const plainPhrase = workedOutOnce(plain);

const withoutCommas = (text: string) => text.replaceAll(' ,', '');

/** Whether a plain text has one of these phrases, in whole words. */
export const mentions = (text: string, phrases: readonly string[]) =>
  phrases.some((phrase) => withoutCommas(text).includes(plainPhrase(phrase)));

const fillers = new RegExp(`^( (${chatWords.fillers.join('|')})(?= \\S))+`);
const withoutFillers = (text: string) => withoutCommas(text.replace(fillers, ''));

/** "Okay, so what about …" starts with "what". */
export const startsWith = (text: string, phrases: readonly string[]) =>
  phrases.some((phrase) => withoutFillers(text).startsWith(plainPhrase(phrase)));
