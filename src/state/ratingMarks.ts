import { AsyncStorageKeys } from './storageKeys';
import { storedState } from './storedState';

/** What the user has liked so far. It decides when the app asks for a rating. */
export const matchCount = storedState<number>(AsyncStorageKeys.askToRateMatchCount);
export const likesColorType = storedState<boolean>(AsyncStorageKeys.askToRateLikedCT);
export const likesStyleType = storedState<boolean>(AsyncStorageKeys.askToRateLikedAT);
/** No user is asked twice. */
export const wasAskedToRate = storedState<boolean>(AsyncStorageKeys.askToRateShown);

/** Call it when the user has seen that something suits them. */
export const countMatch = () => void matchCount.change((count) => (count ?? 0) + 1);
