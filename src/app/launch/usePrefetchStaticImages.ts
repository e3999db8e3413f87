import { useEffect, useEffectEvent } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { rememberUser } from '@/api/credentials';
import { getLastCTTask } from '@/api/tasksAPI';
import { scanPictures } from '@/body/bodyAnalysisByPhotoImages';
import { settings } from '@/settings';
import { sleep } from '@/general/retries';
import { styleCourseImages } from '@/styleformula/styleCourseImages';

/** Fetches the pictures that the user will meet, once the style type is known and again when it changes. */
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

/** All at once would keep the user waiting for the screen that they are opening. */
async function prefetchInTurn(pictures: (string | undefined)[]) {
  const { Image } = await import('expo-image'); // no part of the start
  for (const uri of pictures) if (uri) await Image.prefetch(uri).catch(() => {}); // then it loads when it is shown
}

/** Cuts the user's portrait out of the newest selfie, for the color pages. */
function useKeepPortrait() {
  const { archetype_id, color_type_id, favorite_ct_task_id } = useAccountContext();
  useEffect(() => {
    if (archetype_id && color_type_id) keepPortrait().catch(() => {}); // the one before stays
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
