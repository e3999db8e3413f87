import { useState } from 'react';

/**
 * Whether the user is replacing items of an outfit. This ends with the next attempt to replace one, successful or not.
 */
export function useEditMode(attempts: number) {
  const [editedAt, setEditedAt] = useState<number>();
  return {
    isEditing: editedAt === attempts,
    startEditing: () => setEditedAt(attempts),
    stopEditing: () => setEditedAt(undefined),
  };
}
