import { archetypeById, getArchetypeById, isMensType } from '../styleTypeTexts';
import { useStyleTypeTexts } from './texts';

/** Gives the operation that describes a style type, at length and in short. */
export function useLocalizedArchetypeDesc() {
  const texts = useStyleTypeTexts();
  return (archetypeId: number | null) => {
    if (!texts || !archetypeById(archetypeId)) return undefined;
    const key = getArchetypeById(archetypeId);
    const { long, summary } = texts.styleTypes[key];
    const clothes = isMensType(archetypeId) && texts.men.long[key];
    return { summary, long: clothes ? long.replace(/[^\n]+$/, () => clothes) : long };
  };
}
