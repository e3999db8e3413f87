import { useEffect } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { thisUser } from '@/api/credentials';
import { patchProfileSettings } from '@/api/profileAPI';
import { deviceInfo } from '@/device/deviceInfo';
import { isIOS } from '@/device/platform';
import { checkIsTheSameDay, getToday } from '@/general/time';
import { getRemoteString, useExperiments, WARDROBE_V2 } from '@/state/experiments';
import { retrieveData, storeData } from '@/state/keyValue';
import { usePatchProfileStyleCourseAndUpdate } from '@/styleformula/usePatchProfileStyleCourseAndUpdate';
import { useKnownStat } from './stat';

/**
 * Tells the backend how to make outfits of the closet, and when the closet's step of the style course is done. Used
 * once, outside of all screens.
 */
export function useWardrobeSettings() {
  const { user_id, styleCourse } = useAccountContext();
  useEffect(() => {
    if (!user_id) return;
    void patchProfileSettings({ settings: { generate_hts_looks_on_wardrobe_add: true } }, thisUser());
    void patchLookType();
  }, [user_id]);

  const { isEnoughItems } = useKnownStat();
  const inCourse = Boolean(useExperiments().styleCourse.value);
  const markStep = usePatchProfileStyleCourseAndUpdate();
  const isDone = inCourse && isEnoughItems && !styleCourse.guide_wardrobe;
  useEffect(() => {
    if (isDone) markStep('guide_wardrobe');
  }, [isDone, markStep]);
}

/** Saves which kind of outfits the closet gets, once a day and after each update of the app. */
async function patchLookType() {
  const user = thisUser();
  const [day, version] = await Promise.all(['WardrobeSettingsDate', 'WardrobeSettingsAppVersion'].map(retrieveData));
  if (checkIsTheSameDay(day) && version === deviceInfo.appVersion) return;
  const isPersonal = isIOS && (await getRemoteString(WARDROBE_V2)) === 'true';
  const settings = { wardrobe_look_type: isPersonal ? 'personal' : 'basic' } as const;
  const saved = await patchProfileSettings({ settings }, user);
  if (!saved || !user.isHere()) return; // if it wasn't saved, it is sent again at the next start
  void storeData('WardrobeSettingsDate', getToday());
  void storeData('WardrobeSettingsAppVersion', deviceInfo.appVersion);
}
