import { useState } from 'react';

/** Whether an outfit's items can be pressed to replace them: until the next attempt to do so, whatever comes of it. */
export function useEditMode(attempts: number) {
  const [editedAt, setEditedAt] = useState<number>();
  return {
    isEditing: editedAt === attempts,
    startEditing: () => setEditedAt(attempts),
    stopEditing: () => setEditedAt(undefined),
  };
}
