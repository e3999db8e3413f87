import { shortLocaleName } from '@/i18n/locale';
import { lateCode } from '@/ui/latePart';
import type { getArchetypeById } from '../styleTypeTexts';

type ForEachType<Content> = Record<ReturnType<typeof getArchetypeById>, Content>;

/** A topic of the style advice. The fields are named "en-US" in every language. */
export type Recommendation = {
  /** The topic's number. 2 is make-up, which isn't shown. */
  index: number;
  title_key: string;
  'title_en-US': string;
  /** Filters for the catalog. "${archeTypeId}" is replaced with the user's style type. */
  filter: Record<string, string | number[] | undefined>;
  /** The advice, followed by fitting labels. */
  'description_en-US': ForEachType<string[]>;
  /** The picture's path in the static media storage. */
  image: ForEachType<string>;
};

/** All long texts about the style types. */
type StyleTypeTexts = {
  styleTypes: ForEachType<{ long: string; summary: string }>;
  recommendations: Recommendation[];
  men: TextsForMen;
};

/** Texts for men that replace those about women's clothes. All others are the same for both. */
export type TextsForMen = {
  /** Replaces the last paragraph of a type's description, which is about its clothes. */
  long: Partial<ForEachType<string>>;
  /** Titles of topics, by the topic's `index`. */
  titles: Partial<Record<string, string>>;
  /** Advice, by the topic's `index`. */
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

/** The texts in the phone's language. Undefined until they are loaded. */
export const useStyleTypeTexts = () => texts.useCode().code;
