import { useEffect, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useLatest } from '@/api/latest';
import type { Shot } from '@/api/records';
import { userClothingItemsAPI } from '@/api/userClothingItemsAPI';
import { sleep } from '@/general/retries';

export type Judged = { shot?: Shot; error?: string };

/**
 * A garment once the backend has judged how it suits the user, and again whenever their color type or style type changes.
 * `error`: it can't be judged, with the reason for the user.
 */
export function useJudgedShot(imageId: number | undefined): Judged {
  const { archetype_id, color_type_id } = useAccountContext();
  const [judged, setJudged] = useState<Judged>({});
  const requests = useLatest();
  useEffect(() => {
    if (imageId === undefined) return;
    const turn = requests.start();
    void judge(imageId, turn.isCurrent).then((found) => found && turn.isCurrent() && setJudged(found));
  }, [imageId, archetype_id, color_type_id, requests]);
  return judged;
}

/** Asks until the backend has judged the garment, or nobody wants to know any more. */
export async function judge(imageId: number, isWanted: () => boolean): Promise<Judged | undefined> {
  for (let failures = 0; isWanted(); ) {
    const shot = await userClothingItemsAPI.getUserShotByClothingItemId({ clothing_item_id: imageId });
    const { state, error_message_localized } = shot?.item.classification_context ?? {};
    if (state === 'FAILED') return { error: error_message_localized ?? '' };
    if (shot && typeof shot.compatibility.score_compatibility_v2?.match === 'boolean') return { shot };
    failures = shot ? 0 : failures + 1;
    await sleep(Math.min(500 * 2 ** failures, 10_000));
  }
}
