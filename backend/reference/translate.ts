import type { Context } from 'hono';
import { quizTexts } from '../content/quizTexts';
import { tipTexts } from '../content/tipTexts';
import { titles } from '../content/titles';
import { verdictTexts } from '../content/verdictTexts';

export const localeOf = (c: Context) => c.req.header('X-Pell-Device-Locale');

const languages = ['es', 'fr', 'it', 'de'];
const texts = { ...quizTexts, ...tipTexts, ...verdictTexts, ...titles };

/** Returns a function that translates a title into the phone's language. Titles without a translation stay English. */
export function titlesIn(locale = '') {
  const language = languages.indexOf(locale.split('_')[0]);
  return (title: string) => texts[title]?.[language] ?? title;
}

const shown = ['title', 'title_singular', 'title_alt', 'display_name', 'sub_title'];

/** The records with all their titles translated. */
export const translate = <T extends object>(records: readonly T[], locale?: string): T[] => {
  const inLanguage = titlesIn(locale);
  return records.map((record) => {
    const titled = Object.entries(record).filter(([key, value]) => shown.includes(key) && typeof value === 'string');
    return { ...record, ...Object.fromEntries(titled.map(([key, value]) => [key, inLanguage(value)])) };
  });
};
