import { AsyncStorageKeys } from './storageKeys';
import { storedState } from './storedState';

/** What has pleased the user so far: it decides when the app asks for a rating. */
export const matchCount = storedState<number>(AsyncStorageKeys.askToRateMatchCount);
export const likesColorType = storedState<boolean>(AsyncStorageKeys.askToRateLikedCT);
export const likesStyleType = storedState<boolean>(AsyncStorageKeys.askToRateLikedAT);
/** Nobody is asked twice. */
export const wasAskedToRate = storedState<boolean>(AsyncStorageKeys.askToRateShown);

/** The user has seen that something suits them. */
export const countMatch = () => void matchCount.change((count) => (count ?? 0) + 1);
