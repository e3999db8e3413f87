import { strings } from '@/i18n/strings';

/**
 * The women's style types. Their ids begin at 38. Each has its content key and the keys of its name, title and
 * descriptions.
 */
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

/** The men's types, whose ids begin at 52: each uses the texts of the women's type with this id. */
const twins = [39, 40, 41, 45, 46, 47, 48, 50, 51];

const typeOf = (id: number | null | undefined) => womensTypes[(twins[(id ?? 0) - 52] ?? id ?? 0) - 38];

/** Whether this is a men's type. Men read the texts of the matching women's type, except for those about clothes. */
export const isMensType = (id: number | null | undefined) => twins[(id ?? 0) - 52] !== undefined;

/** The type's key in content tables and in the reference data. It is the same in every language. */
export const getArchetypeById = (id: number | null | undefined) => typeOf(id)?.[0] ?? 'gamine_dramatic';

/** The type's name for users. Null for unknown types. */
export function archetypeById(id: number | null | undefined): string | null {
  const type = typeOf(id);
  return (type && strings[type[1]]) || null;
}

/** The title above a result. For mixed types, the order of the two words can differ from the name's. */
export function archetypeTitle(id: number | null | undefined): string {
  const type = typeOf(id);
  return type ? strings[type[2]] : strings.unknownArchetype;
}

/** An introduction, well-known examples and a description of the style. Undefined for unknown types. */
export function archetypeDescription(id: number | null | undefined): [string, string, string] | undefined {
  const key = typeOf(id)?.[3];
  return key && [strings[`${key}_1`], strings[`${key}_2`], strings[`${key}_3`]];
}
