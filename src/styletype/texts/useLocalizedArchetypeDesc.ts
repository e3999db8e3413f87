import { archetypeById, getArchetypeById, isMensType } from '../styleTypeTexts';
import { useStyleTypeTexts } from './texts';

/** Returns a function that finds the long and the short description of a style type. */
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
