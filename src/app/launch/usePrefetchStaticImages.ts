import { useEffect, useEffectEvent } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { rememberUser } from '@/api/credentials';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { getLastCTTask } from '@/api/tasksAPI';
import { scanPictures } from '@/body/bodyAnalysisByPhotoImages';
import { sleep } from '@/general/retries';
import { settings } from '@/settings';
import { styleCourseImages } from '@/styleformula/styleCourseImages';

/** Fetches pictures that the user will soon see: when the style type is known, and again when it changes. */
export function usePrefetchStaticImages() {
  useKeepPortrait();
  const { archetype_id, gender } = useAccountContext();
  const { staticResources, partnersDynamicIcons, widgetStores } = useHandbooksContext();

  const prefetch = useEffectEvent(async () => {
    const illustrations = Object.values(staticResources.archetype_illustrations.female).flatMap(Object.values);
    const ownPaths = [...scanPictures(gender), ...Object.values(styleCourseImages)];
    const pictures = [
      ...illustrations.map(({ icons }) => icons?.[0]?.uri),
      ...ownPaths.map((path) => `${settings.staticMediaUrl}/${path}`),
      ...partnersDynamicIcons.map(({ static_resource }) => static_resource?.[0]?.uri),
      ...widgetStores.map(({ icon_url }) => icon_url),
    ];
    await prefetchInTurn(pictures);
  });
  useEffect(() => {
    if (archetype_id) prefetch().catch(() => {});
  }, [archetype_id]);
}

/** Fetches one picture after the other: all at once would slow down the screen that the user is opening. */
async function prefetchInTurn(pictures: (string | undefined)[]) {
  const { Image } = await import('expo-image'); // not loaded with the start
  // after a failure, a picture loads when it is shown
  for (const uri of pictures) if (uri) await Image.prefetch(uri).catch(() => {});
}

/** Cuts the user's portrait out of the newest selfie, for the color pages. */
function useKeepPortrait() {
  const { archetype_id, color_type_id, favorite_ct_task_id } = useAccountContext();
  useEffect(() => {
    if (archetype_id && color_type_id) keepPortrait().catch(() => {}); // the last portrait stays
  }, [archetype_id, color_type_id, favorite_ct_task_id]);
}

async function keepPortrait() {
  const isSameUser = rememberUser();
  await sleep(3000); // the start comes first
  if (!isSameUser()) return;
  const [task, { savePhotoWithLandmarksCrop }] = await Promise.all([
    getLastCTTask(),
    import('@/colortype/savePhotoWithLandmarksCrop'),
  ]);
  if (isSameUser()) await savePhotoWithLandmarksCrop(task);
}
