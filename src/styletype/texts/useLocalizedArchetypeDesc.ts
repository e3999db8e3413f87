import { archetypeById, getArchetypeById } from '@/analysis/styleTypes';
import { useStyleTypeTexts } from './texts';

/** Gives the operation that describes a style type, at length and in short. A man reads what his type's twin reads. */
export function useLocalizedArchetypeDesc() {
  const texts = useStyleTypeTexts();
  return (archetypeId: number | null) =>
    archetypeById(archetypeId) ? texts?.styleTypes[getArchetypeById(archetypeId)] : undefined;
}
