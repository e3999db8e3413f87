import { useHandbooksContext } from '@/api/HandbooksProvider';

type Id = number | null | undefined;

/** What the reference data says of the style types, women's and men's. */
export function useStyleTypes() {
  const { archeTypes, staticResources } = useHandbooksContext();
  const find = (id: Id) => archeTypes.find(({ archetype_id }) => archetype_id === id);
  return {
    archeTypes,
    /** Empty for a type that isn't known. */
    titleOf: (id: Id) => find(id)?.title ?? '',
    /** The addresses of a type's pictures. Everybody's stand in the female half: a man finds men there. */
    picturesOf(id: Id): string[] {
      const groups = staticResources.archetype_illustrations.female[find(id)?.resource_name ?? ''] ?? {};
      const numbers = Object.keys(groups).sort();
      return numbers.flatMap((number) => groups[number].icons?.map(({ uri }) => uri) ?? []);
    },
  };
}
