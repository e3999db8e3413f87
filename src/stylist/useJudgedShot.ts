import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useLatest } from '@/api/latest';
import type { Shot } from '@/api/records';
import { userClothingItemsAPI } from '@/api/userClothingItemsAPI';
import { sleep } from '@/general/retries';

export type Judged = { shot?: Shot; error?: string };

/**
 * A garment with the backend's judgement of how well it suits the user. It is loaded again when the user's color type
 * or style type changes, and when they come back to the screen. Users without both types get the garment without a
 * judgement. `error`: the garment can't be judged, with the reason for the user, or the backend is silent.
 */
export function useJudgedShot(imageId: number | undefined): Judged {
  const { archetype_id, color_type_id } = useAccountContext();
  const [judged, setJudged] = useState<Judged>({});
  const requests = useLatest();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (imageId === undefined || !isFocused) return;
    const turn = requests.start();
    const hasVerdict = Boolean(archetype_id && color_type_id);
    const onSilence = () => turn.isCurrent() && setJudged((known) => (known.shot ? known : { error: '' }));
    void judge(imageId, turn.isCurrent, { hasVerdict, onSilence }).then(
      (found) => found && turn.isCurrent() && setJudged(found),
    );
  }, [imageId, archetype_id, color_type_id, isFocused, requests]);
  return judged;
}

/** Milliseconds for the judgement. A dead line doesn't count: it says nothing of the garment. */
const patienceMs = 120_000;
const silenceMs = 15_000;

type Options = {
  /** False for users without both types: the garment comes without a judgement. */
  hasVerdict?: boolean;
  /** Called when the backend hasn't answered for `silenceMs`. The judgement may still come. */
  onSilence?: () => unknown;
};

/** Asks the backend until it has judged the garment, `isWanted` returns false, or its `patienceMs` are over. */
export async function judge(
  imageId: number,
  isWanted: () => boolean,
  { hasVerdict = true, onSilence = () => {} }: Options = {},
): Promise<Judged | undefined> {
  let end = Date.now() + patienceMs;
  let heardAt = Date.now();
  for (let failures = 0; isWanted(); ) {
    if (Date.now() > end) return { error: '' };
    // more time for each attempt: on a slow line the answer may need longer
    const timeMs = silenceMs * (failures + 1);
    const shot = await userClothingItemsAPI.getUserShotByClothingItemId({ clothing_item_id: imageId }, timeMs);
    const { state, error_message_localized } = shot?.item.classification_context ?? {};
    if (state === 'FAILED') return { error: error_message_localized ?? '' };
    const isJudged = typeof shot?.compatibility.score_compatibility_v2?.match === 'boolean';
    if (shot && (isJudged || !hasVerdict)) return { shot };
    if (shot) heardAt = Date.now();
    else end = Date.now() + patienceMs;
    if (Date.now() - heardAt >= silenceMs) onSilence();
    failures = shot ? 0 : failures + 1;
    await sleep(Math.min(500 * 2 ** failures, 10_000));
  }
}
