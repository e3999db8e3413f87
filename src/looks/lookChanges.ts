import { thisUser } from '@/api/credentials';
import { type LookChange, patchLook } from '@/api/looksAPI';
import type { Look, LookItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { rememberWayBack } from '@/navigation/navigate';
import { showError } from '@/state/events';
import { sharedState, useShared } from '@/state/sharedState';
import { OneSignalTags, sendTagOncePerDay } from '@/telemetry/pushTags';
import { keptLooks } from './parts/keptLooks';
import type { LooksList } from './parts/looksPages';

type Shown = { look?: Look; isChanging?: boolean /** How often a replacement was tried. */; attempts?: number };

/**
 * Outfits that the user has changed since the app started, by id. Cards and pages show them instead of the outfit they
 * got.
 */
const changes = sharedState<ReadonlyMap<number, Shown>>(new Map());
/** The item to replace, and the function that goes back to the outfit once the user has chosen another one. */
const toReplace = sharedState<{ look: Look; item: LookItem; goBack: () => void } | null>(null);

/** The newest version of the outfit, whether it is being changed, and how often that was tried. */
export function useNewestLook(given: Look) {
  const change = useShared(changes, (all) => all.get(given.look_id));
  return { look: change?.look ?? given, isChanging: change?.isChanging ?? false, attempts: change?.attempts ?? 0 };
}

/** Call it before the user goes to choose an item in the catalog or in the closet. */
export const startReplacing = (look: Look, item: LookItem) => toReplace.set({ look, item, goBack: rememberWayBack() });

type Chosen = Pick<LookChange, 'clothingItemId' | 'userClothingItemId'>;

/**
 * Called when the user has chosen an item for an outfit. Goes back to the outfit and replaces the item that was passed
 * to `startReplacing`. Takes `{ clothingItemId }` for a shop's item, `{ userClothingItemId }` for a garment. The new
 * picture shows everywhere at once. After a failure, the outfit stays as it was, and an error shows.
 */
export async function replaceLookItem(chosen: Chosen): Promise<boolean> {
  const replacing = toReplace.get();
  if (!replacing) return false;
  const { look, item, goBack } = replacing;
  const { look_id, origin } = look;
  const user = thisUser();
  const show = (shown: Shown) => changes.set((all) => new Map(all).set(look_id, { ...all.get(look_id), ...shown }));

  goBack();
  show({ isChanging: true, attempts: (changes.get().get(look_id)?.attempts ?? 0) + 1 });
  const change = { lookId: look_id, lookClothingItemId: item.look_clothing_item_id, ...chosen };
  const answer = await patchLook(change, user);
  if (!user.isHere()) return false;
  const next = answer?.items?.length ? { ...answer, origin } : undefined;
  show({ isChanging: false, ...(next && { look: next }) });
  if (next) {
    void sendTagOncePerDay(OneSignalTags.lastOutfitEdited);
    await keptLooks.change((lists) => withLook(lists ?? {}, next));
  } else showError(strings.somethingWentWrongPlain);
  return Boolean(next);
}

const withLook = (lists: Record<string, LooksList>, look: Look): Record<string, LooksList> =>
  Object.fromEntries(
    Object.entries(lists).map(([filter, list]) => [
      filter,
      { ...list, data: list.data.map((one) => (one.look_id === look.look_id ? look : one)) },
    ]),
  );
