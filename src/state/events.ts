import type { Reply } from '@/api/httpClient';

/**
 * The app's event bus. Code that changes something publishes a topic; components that show it elsewhere subscribe
 * while they are on the screen:
 *
 *     useEffect(() => {
 *       const subscription = subscribeToLooksUpdate(reload);
 *       return () => subscription.unsubscribe();
 *     }, [reload]);
 */
export type Subscription = { unsubscribe: () => void };

/** The backend's reply to the message that the app has started. `last_look_time_created` is in Unix seconds. */
export type AppStartReply = Reply<{ result?: { personal_looks?: { last_look_time_created?: number } } } | null>;

function topic<Payload = void>() {
  const listeners = new Set<{ hear: (payload: Payload) => void }>();
  const publish = (payload: Payload) => [...listeners].forEach((listener) => listener.hear(payload));
  const subscribe = (hear: (payload: Payload) => void): Subscription => {
    const listener = { hear };
    listeners.add(listener);
    return { unsubscribe: () => void listeners.delete(listener) };
  };
  return [publish, subscribe] as const;
}

function inBursts(publish: () => void, ms: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return () => {
    clearTimeout(timer);
    timer = setTimeout(publish, ms);
  };
}

export const [updateLooks, subscribeToLooksUpdate] = topic();
/** Lists of looks reload a few seconds after this event: the backend needs that time to make new looks. */
export const [updateWardrobeLooks, subscribeToWardrobeLooksUpdate] = topic();
export const [updateWardrobeLooksImmediately, subscribeToWardrobeLooksUpdateImmediately] = topic();
export const [updateWardrobeCatalogLooks, subscribeToWardrobeCatalogLooksUpdate] = topic();
/** The list of garments that were already matched has changed. */
export const [updateClothesMatch, subscribeToClothesMatchUpdate] = topic();
const [tellOfWardrobe, subscribeToWardrobe] = topic();
/** The user's own garments have changed. Several changes in a row are published once, 300 ms after the last one. */
export const updateWardrobe = inBursts(tellOfWardrobe, 300);
export const subscribeToWardrobeUpdate = subscribeToWardrobe;
export const [updateAppStartResponse, subscribeToAppStartResponse] = topic<AppStartReply>();
/** Shows the user, over any screen, that something they started has failed. */
export const [showError, subscribeToErrors] = topic<string>();
/** Hides that error, because the user is trying again. */
export const [hideError, subscribeToNewAttempts] = topic();
