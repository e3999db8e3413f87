import { useState } from 'react';
import type { Look } from '@/api/records';
import { previewOf } from '../lookRecords';

/** Whether an outfit's items can be pressed to replace them. It ends with the picture on which it began. */
export function useEditMode(look: Look) {
  const [edited, setEdited] = useState<string>();
  const picture = previewOf(look);
  return {
    isEditing: picture !== undefined && edited === picture,
    startEditing: () => setEdited(picture),
    stopEditing: () => setEdited(undefined),
  };
}
