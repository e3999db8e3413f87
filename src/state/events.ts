import type { Reply } from '@/api/httpClient';

/**
 * The app's event bus. Who changes something that is shown elsewhere publishes a topic; whoever shows it subscribes
 * while it is on screen:
 *
 *     useEffect(() => {
 *       const subscription = subscribeToLooksUpdate(reload);
 *       return () => subscription.unsubscribe();
 *     }, [reload]);
 */
export type Subscription = { unsubscribe: () => void };

/** What the backend says when the app starts; the newest personal look's time is in Unix seconds. */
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
/** Look lists reload a few seconds later: the backend needs them to make new ones. */
export const [updateWardrobeLooks, subscribeToWardrobeLooksUpdate] = topic();
export const [updateWardrobeLooksImmediately, subscribeToWardrobeLooksUpdateImmediately] = topic();
export const [updateWardrobeCatalogLooks, subscribeToWardrobeCatalogLooksUpdate] = topic();
/** The garments already matched. */
export const [updateClothesMatch, subscribeToClothesMatchUpdate] = topic();
const [tellOfWardrobe, subscribeToWardrobe] = topic();
/** The user's own garments. Several changes in a row are told once, when the last is 300 ms old. */
export const updateWardrobe = inBursts(tellOfWardrobe, 300);
export const subscribeToWardrobeUpdate = subscribeToWardrobe;
export const [updateAppStartResponse, subscribeToAppStartResponse] = topic<AppStartReply>();
/** Tells the user, over any screen, that something they started has failed. */
export const [showError, subscribeToErrors] = topic<string>();
/** Takes that away: the user is at their next attempt. */
export const [hideError, subscribeToNewAttempts] = topic();
