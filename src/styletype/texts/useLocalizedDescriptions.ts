import { useAccountContext } from '@/api/AccountProvider';
import { shortLocaleName } from '@/i18n/locale';
import { settings } from '@/settings';
import { getArchetypeById, isMensType } from '../styleTypeTexts';
import { type Recommendation, type TextsForMen, useStyleTypeTexts } from './texts';

/** A topic of the style advice, for the user's style type. */
export type Advice = {
  index: number;
  /** The end of the analytics event's name when the topic is opened. */
  title_key: string;
  title: string;
  /** The advice, followed by fitting labels. */
  description: string[];
  /** The picture's address. */
  image: string;
  /** The catalog's filters for items of this topic. */
  filter: Record<string, string | number | number[]>;
};

/** Hidden topics, by their index: make-up has no page yet, and men see nothing about skirts and dresses. */
const hidden = { FEMALE: [2], MALE: [2, 8, 9] };

/** All advice for the user's style type, in the order in which it is shown. */
export function useLocalizedDescriptions(): Advice[] {
  const { archetype_id, gender } = useAccountContext();
  const texts = useStyleTypeTexts();
  if (!texts) return [];
  const men = isMensType(archetype_id) ? texts.men : undefined;
  return texts.recommendations
    .filter(({ index }) => !hidden[gender].includes(index))
    .map((topic) => adviceOf(topic, archetype_id, men));
}

function adviceOf(
  { index, title_key, filter, ...topic }: Recommendation,
  archetypeId: number | null,
  men: TextsForMen | undefined,
): Advice {
  const key = getArchetypeById(archetypeId);
  const [advice, ...labels] = topic['description_en-US'][key];
  const filters = Object.entries(filter).map(([name, value]) => [
    name,
    value === '${archeTypeId}' && archetypeId ? archetypeId : value,
  ]);
  return {
    index,
    title_key,
    title: men?.titles[index] ?? topic['title_en-US'],
    description: [men?.advice[index]?.[key] ?? advice, ...labels],
    image: `${pictures}/ArchetypeRecommendations/${men ? 'men/' : ''}${topic.image[key]}`,
    filter: Object.fromEntries(filters),
  };
}

/** The same pictures are stored in two places: texts in these languages use the other one. */
const pictures = ['es', 'de', 'fr', 'it'].includes(shortLocaleName)
  ? `${settings.staticMediaCdnUrl}/mobile_resource/1`
  : `${settings.staticMediaUrl}/hardcoded/mobile_resource/1`;
