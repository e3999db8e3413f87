import { useEffect, useState } from 'react';
import { useLatest } from '@/api/latest';
import type { ColortypeTask } from '@/api/tasksAPI';
import { isAndroid } from '@/device/platform';
import { cropPortrait, photoOfTask } from '../portrait/cropPortrait';

/**
 * The address of the portrait cut from an analyzed photo. Until it is cut, and always on Android, it is the whole
 * photo. Empty without a task.
 */
export function usePhotoWithLandmarksCrop(task: ColortypeTask | null | undefined): string {
  const [portrait, setPortrait] = useState<{ task: ColortypeTask; uri: string }>();
  const crops = useLatest();
  useEffect(() => {
    if (!task || isAndroid) return;
    const turn = crops.start();
    cropPortrait(task).then(
      (uri) => {
        if (uri && turn.isCurrent()) setPortrait({ task, uri });
      },
      () => {}, // the whole photo is still shown
    );
  }, [task, crops]);
  return portrait && portrait.task === task ? portrait.uri : photoOfTask(task);
}
