import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { ArcheType } from '@/api/handbooks';

type Change = { previousArchetypeId?: number | null; newArchetypeId?: number | null };

/** Returns a function that names a change of the style type for analytics. */
export function useGetArchetypeNames() {
  const { archeTypes } = useHandbooksContext();
  return (change: Change) => archetypeNames(change, archeTypes);
}

/** If the style type hasn't changed, only the previous one is named. Unknown types have an empty name. */
export function archetypeNames({ previousArchetypeId, newArchetypeId }: Change, archeTypes: ArcheType[]) {
  const titleOf = (id?: number | null) => archeTypes.find(({ archetype_id }) => archetype_id === id)?.title ?? '';
  return {
    previousArchetypeName: titleOf(previousArchetypeId),
    newArchetypeName: newArchetypeId === previousArchetypeId ? '' : titleOf(newArchetypeId),
  };
}
