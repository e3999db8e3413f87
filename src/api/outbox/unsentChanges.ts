import AsyncStorage from '@react-native-async-storage/async-storage';
import { isTabOpen, onOtherTab, tabName } from '@/device/otherTabs';
import { inShape } from '@/general/inShape';
import { parseStored } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';

/**
 * Each tab of a browser has a record of its own, so that no tab deletes, or sends again, what another one is sending.
 */
const keyOf = (tab: string) => AsyncStorageKeys.unsentChanges + tab;
const ownKey = keyOf(tabName);

/** Stores on the phone what is still to be sent, and for which user. Failures are ignored. */
export const keepUnsent = (user: string, changes: readonly object[]): Promise<void> =>
  (changes.length > 0
    ? AsyncStorage.setItem(ownKey, JSON.stringify({ user, changes }))
    : AsyncStorage.removeItem(ownKey)
  ).catch(() => {});

/** Calls the listener when the backend has everything that another tab of the browser had to send. */
export const onOtherTabSent = (listener: () => void) =>
  onOtherTab((key, text) => key.startsWith(keyOf('')) && text === null && listener());

export const forgetUnsent = () => AsyncStorage.removeItem(ownKey).catch(() => {});

/** Takes over this user's changes from the last run, and from tabs that have been closed since. */
export async function takeUnsent<Change extends object>(user: string): Promise<Change[]> {
  const keys = await AsyncStorage.getAllKeys().catch(() => []);
  const left: Change[] = [];
  const others: string[] = [];
  for (const key of keys.filter((one) => one.startsWith(keyOf('')))) {
    if (key !== ownKey && (await isTabOpen(key.slice(keyOf('').length)))) continue;
    const text = await AsyncStorage.getItem(key).catch(() => null);
    const kept = inShape(parseStored(text), { user: '', changes: [] as Change[] });
    if (kept.user === user) left.push(...kept.changes);
    if (key !== ownKey) others.push(key);
  }
  if (others.length > 0) {
    await keepUnsent(user, left);
    await AsyncStorage.multiRemove(others).catch(() => {});
  }
  return left;
}
