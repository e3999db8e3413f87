import { useState } from 'react';
import { setEditPalette } from '@/state/actions';
import { useAppDispatch, useAppSelector, useStore } from '@/state/hooks';
import { editsOf, type PaletteKind, withRemoved } from '../paletteEdits';

/**
 * The user's edits of one kind of palette. Removed colors vanish at once, but only `commit` stores that: if the user
 * leaves without it, the colors are back.
 */
export function usePaletteEdits(kind: PaletteKind) {
  const stored = editsOf(
    useAppSelector(({ editPalette }) => editPalette),
    kind,
  );
  const [removedNow, setRemovedNow] = useState<string[]>([]);
  const dispatch = useAppDispatch();
  const store = useStore();
  return {
    edits: { added: stored.added, removed: [...stored.removed, ...removedNow] },
    remove: (color: string) => setRemovedNow((colors) => [...colors, color]),
    commit() {
      if (removedNow.length === 0) return;
      dispatch(setEditPalette(withRemoved(store.getState().editPalette, kind, removedNow)));
      setRemovedNow([]);
    },
  };
}
