import catalog from '../../content/catalog.json';
import chat from '../../content/chat.json';
import chatWords from '../../content/chatWords.json';
import quizzes from '../../content/quizzes.json';

/** Typed text in the form in which words are looked up: lower case, singular, and its slips of the keyboard mended. */

/** A pair of shorts has little to do with "short". */
const plurals = /^(shorts|tights|flats|shades)$/;
const singular = (word: string) =>
  plurals.test(word)
    ? word
    : word
        .replace(/ves$/, 'f')
        .replace(/(?<=ss|sh|ch)es$/, '')
        .replace(/(?<=\w\w[^su])s$/, '');

const wordsOf = (text: string) => (text.replace(/[.!?;:]/g, ',').match(/[a-zé]+|\d+|,/g) ?? []).map(singular);
const lower = (text: string) =>
  text
    .toLowerCase()
    .replace(/['’]/g, '')
    .replace(/[👍❤😍🥰😊🙏🎉🔥]/gu, ' great ');
const wordsIn = (content: object) => wordsOf(lower(JSON.stringify(content)));

/** What can be meant by a slip. */
const meant = [...new Set([{ ...chatWords, real_words: '' }, chat.topics.map(({ words }) => words)].flatMap(wordsIn))];
/** A word that our own texts use is spelled as it's meant. */
const known = new Set([chatWords, chat, catalog, quizzes].flatMap(wordsIn));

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
  let at = 0;
  while (at < typed.length && typed[at] === word[at]) at++;
  const [is, should] = [typed.slice(at), word.slice(at)];
  if (at === 0 || !is) return at > 0 && should.length === 1;
  const isSwapped = is[0] === should[1] && is[1] === should[0] && is.slice(2) === should.slice(2);
  const isMissing = is === should.slice(1);
  const isBeside = areNeighbors(is[0], should[0]) || is[0] === is[1];
  const isExtra = is.slice(1) === should && (isBeside || areNeighbors(is[0], typed[at - 1]));
  const isOther = is.slice(1) === should.slice(1) && (isBeside || (isVowel(is[0]) && isVowel(should[0])));
  return isSwapped || isMissing || isExtra || isOther;
}

function mended(typed: string) {
  // "hiii", "goood"
  const ways = [typed, typed.replace(/(.)\1{2,}/g, '$1$1'), typed.replace(/(.)\1+/g, '$1')].map(singular);
  const word = ways.find((way) => known.has(way)) ?? ways[1];
  if (known.has(word) || word.length < 4) return word;
  return meant.find((other) => other.length > 3 && isSlipOf(other, word)) ?? word;
}

/** Puts something else in place of a phrase wherever it stands in a plain text. */
export const replacePhrase = (text: string, phrase: string, by: () => string) =>
  text.includes(` ${phrase} `) ? text.replace(new RegExp(`(?<= )${phrase}(?= )`, 'g'), by) : text;

const spelled = (text: string) => wordsOf(lower(text)).map(mended).join(' ');
const shortForms = Object.entries(chatWords.short).map((pair) => pair.map(spelled));

/** " do you have a black dress , please ": between spaces, and each end of a clause is a comma. */
export const plain = (text: string) =>
  shortForms.reduce((now, [short, long]) => replacePhrase(now, short, () => long), ` ${spelled(text)} `);

const plainPhrases = new Map<string, string>();
function plainPhrase(phrase: string) {
  const found = plainPhrases.get(phrase) ?? plain(phrase);
  plainPhrases.set(phrase, found);
  return found;
}

const withoutCommas = (text: string) => text.replaceAll(' ,', '');

/** Whether a plain text has one of these phrases, in whole words. */
export const mentions = (text: string, phrases: readonly string[]) =>
  phrases.some((phrase) => withoutCommas(text).includes(plainPhrase(phrase)));

const fillers = new RegExp(`^( (${chatWords.fillers.join('|')})(?= \\S))+`);
const withoutFillers = (text: string) => withoutCommas(text.replace(fillers, ''));

/** "Okay, so what about …" starts with "what". */
export const startsWith = (text: string, phrases: readonly string[]) =>
  phrases.some((phrase) => withoutFillers(text).startsWith(plainPhrase(phrase)));

/** Whether it is nothing but one of them. */
export const isPhrase = (text: string, phrases: readonly string[]) =>
  phrases.some((phrase) => [withoutCommas(text), withoutFillers(text)].includes(plainPhrase(phrase)));

/** Whether half of its words are English, as far as we know. */
export function isReadable(text: string) {
  const words = withoutCommas(text).trim().split(' ');
  return 2 * words.filter((word) => known.has(word)).length >= words.length;
}
