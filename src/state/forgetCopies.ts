import AsyncStorage from '@react-native-async-storage/async-storage';
import { parseStored } from './keyValue';
import { stateKey } from './persistence';
import { AsyncStorageKeys } from './storageKeys';

type Kept = { state?: { queryEntities?: Record<string, unknown> } };

const isOwn = (key: string) => key === stateKey || key.startsWith(AsyncStorageKeys.unsentChanges);

/**
 * Deletes the lists and records that the phone has stored. Nearly all of them are copies of the backend's data, and
 * one of them may be what makes the app fail. The sign-in, the profile, changes that are still to be sent and simple
 * marks stay.
 */
export async function forgetCopies(): Promise<void> {
  const entries = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  const isRecord = ([key, text]: readonly [string, string | null]) => !isOwn(key) && /^[[{]/.test(text ?? '');
  await AsyncStorage.multiRemove(entries.filter(isRecord).map(([key]) => key));

  const kept = parseStored<Kept>(await AsyncStorage.getItem(stateKey));
  if (!kept?.state) return;
  const { account, authInformation } = kept.state.queryEntities ?? {};
  const state = { ...kept.state, queryEntities: { account, authInformation } };
  await AsyncStorage.setItem(stateKey, JSON.stringify({ ...kept, state }));
}
