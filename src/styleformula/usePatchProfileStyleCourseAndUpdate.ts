import { useCallback } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import type { StyleCourse } from '@/api/account';

/** The steps of the style course, as the profile's flags. */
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

/** Returns a function that marks a step of the style course as done. That unlocks the next step once it is saved. */
export function usePatchProfileStyleCourseAndUpdate() {
  const { profilePatchAsync, fetchStyleCourse } = useAccountContext();
  return useCallback(
    async (step: keyof StyleCourse) => {
      const { saved } = await profilePatchAsync({ settings: { [step]: true } }, { isPatient: true });
      if (saved) await fetchStyleCourse();
    },
    [profilePatchAsync, fetchStyleCourse],
  );
}
