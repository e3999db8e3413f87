import { StackActions } from '@react-navigation/native';
import { useAccountContext } from '@/api/AccountProvider';
import { navigationRef } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import type { TaskPair } from '../screens';

/** Replaces the screen in front, unless the user has opened another one meanwhile. */
const replaceOnly = (key: string | undefined, name: string, params?: object) => {
  if (navigationRef.getCurrentRoute()?.key === key) navigationRef.dispatch(StackActions.replace(name, params));
};

/**
 * Returns a function that saves the result of the analysis with a white sheet. It only confirms the known color type:
 * if the new photo shows another one, the previous analysis stays the user's.
 */
export function useKeepColors() {
  const { profilePatchAsync, fetchStyleCourse } = useAccountContext();
  const keepColors = async ([previous, current]: TaskPair): Promise<void> => {
    const camera = navigationRef.getCurrentRoute()?.key;
    const { task_id, color_type_id } =
      previous && previous.color_type_id !== current.color_type_id ? previous : current;
    const { saved } = await profilePatchAsync({ favorite_ct_task_id: task_id, color_type_id });
    if (!saved) {
      const onRetry = () => void keepColors([previous, current]);
      return replaceOnly(camera, ScreenNames.cameraNetworkError, { onRetry });
    }
    replaceOnly(camera, ScreenNames.colorAnalysisResultScreen);
    await fetchStyleCourse();
  };
  return keepColors;
}
