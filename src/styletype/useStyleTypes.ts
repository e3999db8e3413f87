import { useHandbooksContext } from '@/api/HandbooksProvider';

type Id = number | null | undefined;

/** Returns the style types of the reference data, women's and men's, and functions that search them. */
export function useStyleTypes() {
  const { archeTypes, staticResources } = useHandbooksContext();
  const find = (id: Id) => archeTypes.find(({ archetype_id }) => archetype_id === id);
  return {
    archeTypes,
    /** The title of a type. Empty for unknown types. */
    titleOf: (id: Id) => find(id)?.title ?? '',
    /** The addresses of a type's pictures. The data's `female` part contains the men's pictures, too. */
    picturesOf(id: Id): string[] {
      const groups = staticResources.archetype_illustrations.female[find(id)?.resource_name ?? ''] ?? {};
      const numbers = Object.keys(groups).sort();
      return numbers.flatMap((number) => groups[number].icons?.map(({ uri }) => uri) ?? []);
    },
  };
}
