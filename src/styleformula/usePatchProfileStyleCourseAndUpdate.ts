import { useCallback } from 'react';
import type { StyleCourse } from '@/api/account';
import { useAccountContext } from '@/api/AccountProvider';
import { untilSaved } from '@/api/untilSaved';

/** The steps of the style course, by the profile's flags. */
export const StyleCourseCardTypes = {
  guideMatch: 'guide_match',
  guideHowToStyle: 'guide_how_to_style',
  guideWardrobe: 'guide_wardrobe',
  guideChat: 'guide_chat',
  guideShopping: 'guide_shopping',
  guideDiscoverCt: 'guide_discover_ct',
  guideSqAndOutfits: 'guide_sq_and_outfits',
  guideIsSelfieGood: 'guide_is_selfie_good',
} as const satisfies Record<string, keyof StyleCourse>;

/**
 * Gives the operation that marks a step of the style course as done. Nobody waits for it; it isn't lost either, as the next
 * step would stay closed.
 */
export function usePatchProfileStyleCourseAndUpdate() {
  const { profilePatchAsync, fetchStyleCourse } = useAccountContext();
  return useCallback(
    (step: keyof StyleCourse) => {
      const mark = async () => (await profilePatchAsync({ settings: { [step]: true } })).saved;
      void untilSaved(mark).then((isSaved) => (isSaved ? fetchStyleCourse() : undefined));
    },
    [profilePatchAsync, fetchStyleCourse],
  );
}
