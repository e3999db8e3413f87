import { strings } from '@/i18n/strings';

/** The style types by their ids, from 38: for each its content key and the keys of its name, title and descriptions. */
const womensTypes = [
  ['romantic', 'romantic', 'romanticTitle', 'romantic'],
  ['gamine', 'gamine', 'gaminTitle', 'gamine'],
  ['dramatic', 'dramatic', 'dramaTitle', 'dramatic'],
  ['natural', 'natural', 'naturalTitle', 'natural'],
  ['romantic_gamine', 'romanticGamine', 'gaminRomanticTitle', 'romantic_gamin'],
  ['romantic_dramatic', 'romanticDramatic', 'dramaRomanticTitle', 'romantic_drama'],
  ['romantic_natural', 'romanticNatural', 'romanticNaturalTitle', 'romantic_natural'],
  ['gamine_dramatic', 'dramaticGamine', 'gaminDramaTitle', 'gamine_dramatic'],
  ['gamine_natural', 'gamineNatural', 'gaminNaturalTitle', 'gamine_natural'],
  ['dramatic_natural', 'dramaticNatural', 'dramaNaturalTitle', 'dramatic_natural'],
  ['classic_gamine', 'classicGamine', 'gaminClassicTitle', 'gamine_classic'],
  ['classic_romantic', 'classicRomantic', 'romanticClassicTitle', 'classic_romantic'],
  ['classic_dramatic', 'classicDramatic', 'dramaClassicTitle', 'dramatic_classic'],
  ['classic_natural', 'classicNatural', 'naturalClassicTitle', 'natural_classic'],
] as const;

/** The men's types, from 52, say what these women's types say. */
const twins = [39, 40, 41, 45, 46, 47, 48, 50, 51];

const typeOf = (id: number | null | undefined) => womensTypes[(twins[(id ?? 0) - 52] ?? id ?? 0) - 38];

/** A type of men, who read their twin's texts but for what they wear otherwise. */
export const isMensType = (id: number | null | undefined) => twins[(id ?? 0) - 52] !== undefined;

/** The name that content tables and the reference data know the type by, the same in every language. */
export const getArchetypeById = (id: number | null | undefined) => typeOf(id)?.[0] ?? 'gamine_dramatic';

/** The name to show; null for an unknown type. */
export function archetypeById(id: number | null | undefined): string | null {
  const type = typeOf(id);
  return (type && strings[type[1]]) || null;
}

/** The heading over a result. Of a mixed type's two words it can put the other one first. */
export function archetypeTitle(id: number | null | undefined): string {
  const type = typeOf(id);
  return type ? strings[type[2]] : strings.unknownArchetype;
}

/** An introduction, well-known examples and what the style is like; undefined for an unknown type. */
export function archetypeDescription(id: number | null | undefined): [string, string, string] | undefined {
  const key = typeOf(id)?.[3];
  return key && [strings[`${key}_1`], strings[`${key}_2`], strings[`${key}_3`]];
}
