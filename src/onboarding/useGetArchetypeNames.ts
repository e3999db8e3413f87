import type { ArcheType } from '@/api/handbooks';
import { useHandbooksContext } from '@/api/HandbooksProvider';

type Change = { previousArchetypeId?: number | null; newArchetypeId?: number | null };

/** Gives the operation that names a change of the style type for analytics. */
export function useGetArchetypeNames() {
  const { archeTypes } = useHandbooksContext();
  return (change: Change) => archetypeNames(change, archeTypes);
}

/** An unchanged style type is named as the previous one alone; one that isn't known has no name. */
export function archetypeNames({ previousArchetypeId, newArchetypeId }: Change, archeTypes: ArcheType[]) {
  const titleOf = (id?: number | null) => archeTypes.find(({ archetype_id }) => archetype_id === id)?.title ?? '';
  return {
    previousArchetypeName: titleOf(previousArchetypeId),
    newArchetypeName: newArchetypeId === previousArchetypeId ? '' : titleOf(newArchetypeId),
  };
}
