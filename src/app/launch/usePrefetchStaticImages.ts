import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { bodyAnalysisByPhotoImages } from '@/body/bodyAnalysisByPhotoImages';
import { settings } from '@/settings';
import { styleCourseImages } from '@/styleformula/styleCourseImages';

/** Fetches the pictures that the user will meet, once the style type is known and again when it changes. */
export function usePrefetchStaticImages() {
  const { archetype_id } = useAccountContext();
  const { staticResources, partnersDynamicIcons, widgetStores } = useHandbooksContext();

  const prefetch = useEffectEvent(() => {
    const illustrations = Object.values(staticResources.archetype_illustrations.female).flatMap(Object.values);
    const ownPaths = [...Object.values(bodyAnalysisByPhotoImages), ...Object.values(styleCourseImages)];
    const pictures = [
      ...illustrations.map(({ icons }) => icons?.[0]?.uri),
      ...ownPaths.map((path) => `${settings.staticMediaUrl}/${path}`),
      ...partnersDynamicIcons.map(({ static_resource }) => static_resource?.[0]?.uri),
      ...widgetStores.map(({ icon_url }) => icon_url),
    ];
    Image.prefetch(pictures.filter(Boolean)).catch(() => {});
  });
  useEffect(() => {
    if (archetype_id) prefetch();
  }, [archetype_id]);
}
