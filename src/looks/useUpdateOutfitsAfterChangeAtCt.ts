import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { useCatalogContext } from '@/catalog/useCatalogContext';
import { updateLooks } from '@/state/events';

/**
 * Reloads all lists of outfits when the user's types, price tier or occasions change while the screen is mounted.
 * Changes that arrive while the app is in the background take effect at the next start.
 */
export function useUpdateOutfitsAfterChangeAtCt() {
  const { archetype_id, color_type_id, filters } = useAccountContext();
  const { updatePersonalFilters } = useCatalogContext();
  const now = { archetype_id, color_type_id, filters };
  const before = useRef<Partial<typeof now>>({});

  const compare = useEffectEvent(() => {
    const old = before.current;
    before.current = now;
    const wasKnown = old.archetype_id !== undefined && old.color_type_id !== undefined;
    const isAway = ['inactive', 'background'].includes(AppState.currentState);
    if (!wasKnown || isAway || !archetype_id || !color_type_id) return;
    if (haveNewFilters(old.filters, filters)) updateLooks();
    else if (old.archetype_id !== archetype_id || old.color_type_id !== color_type_id) {
      updateLooks();
      updatePersonalFilters(true, true);
    }
  });
  useEffect(() => compare(), [archetype_id, color_type_id, filters]);
}

type Filters = { price_tier_group_id?: number | null; look_style_ids?: number[] | null } | null;

function haveNewFilters(old?: Filters, now?: Filters) {
  const [oldStyles, styles] = [old?.look_style_ids, now?.look_style_ids];
  const areStylesNew = oldStyles && styles && JSON.stringify(oldStyles) !== JSON.stringify(styles);
  return Boolean(now && (old?.price_tier_group_id !== now.price_tier_group_id || areStylesNew));
}
