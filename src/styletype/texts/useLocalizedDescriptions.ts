import { useAccountContext } from '@/api/AccountProvider';
import { shortLocaleName } from '@/i18n/locale';
import { settings } from '@/settings';
import { getArchetypeById, isMensType } from '../styleTypeTexts';
import { type Recommendation, type TextsForMen, useStyleTypeTexts } from './texts';

/** What one topic of the advice says to the user. */
export type Advice = {
  index: number;
  /** Ends the name of the event that its tile sends. */
  title_key: string;
  title: string;
  /** The advice, then labels that fit. */
  description: string[];
  /** The picture's address. */
  image: string;
  /** The catalog's filters for garments of this topic. */
  filter: Record<string, string | number | number[]>;
};

/** Topics by their index: make-up has no page yet, and skirts and dresses are no matter of men's. */
const hidden = { FEMALE: [2], MALE: [2, 8, 9] };

/** All advice for the user's style type, in the order of its tiles. */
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

/** The texts of the other languages name another place for the same pictures. */
const pictures = ['es', 'de', 'fr', 'it'].includes(shortLocaleName)
  ? `${settings.staticMediaCdnUrl}/mobile_resource/1`
  : `${settings.staticMediaUrl}/hardcoded/mobile_resource/1`;
