import { useEffect } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { latest } from '@/api/latest';
import { getUserClothingItemsForMainScreen } from '@/api/userClothingItemsAPI';
import { setShots } from './shots';

const loads = latest();

/**
 * Loads some of the user's garments as soon as color type and style type are known. Used once, outside of all screens.
 */
export function useFirstGarments() {
  const { user_id, color_type_id, archetype_id } = useAccountContext();
  const hasStyleType = Boolean(archetype_id);
  useEffect(() => {
    if (!color_type_id || !hasStyleType) return;
    const turn = loads.start();
    getUserClothingItemsForMainScreen().then(
      (shots) => {
        if (turn.isCurrent() && shots.length > 0) setShots(shots);
      },
      () => {}, // the lists load their garments themselves
    );
  }, [user_id, color_type_id, hasStyleType]);
}
