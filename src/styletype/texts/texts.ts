import { shortLocaleName } from '@/i18n/locale';
import { lateCode } from '@/ui/latePart';
import type { getArchetypeById } from '../styleTypeTexts';

type ForEachType<Content> = Record<ReturnType<typeof getArchetypeById>, Content>;

/** A topic of the advice. The names of its fields say "en-US" in every language. */
export type Recommendation = {
  /** What it is about; 2 is make-up, which doesn't show. */
  index: number;
  title_key: string;
  'title_en-US': string;
  /** Catalog filters; "${archeTypeId}" stands for the user's style type. */
  filter: Record<string, string | number[] | undefined>;
  /** The advice, then labels that fit. */
  'description_en-US': ForEachType<string[]>;
  /** The picture's place in the static media storage. */
  image: ForEachType<string>;
};

/** All that the app says at length about the style types. */
type StyleTypeTexts = {
  styleTypes: ForEachType<{ long: string; summary: string }>;
  recommendations: Recommendation[];
  men: TextsForMen;
};

/** What men read in the place of women's clothes. Everything else suits both. */
export type TextsForMen = {
  /** The last part of a type's description: what it wears. */
  long: Partial<ForEachType<string>>;
  /** Of topics, by their index. */
  titles: Partial<Record<string, string>>;
  /** By the topic's index, too. */
  advice: Partial<Record<string, Partial<ForEachType<string>>>>;
};

const languages: Partial<Record<string, () => Promise<{ default: StyleTypeTexts }>>> = {
  es: () => import('./es.json'),
  de: () => import('./de.json'),
  fr: () => import('./fr.json'),
  it: () => import('./it.json'),
};
const english = () => import('./en.json');

const texts = lateCode(async (): Promise<StyleTypeTexts> => (await (languages[shortLocaleName] ?? english)()).default);

export const loadTexts = texts.preload;

/** The texts in the device's language; undefined until they are loaded. */
export const useStyleTypeTexts = () => texts.useCode().code;
