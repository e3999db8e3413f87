import { useEffect } from 'react';
import { useStoredReply } from './handbooks/useStoredReply';

/**
 * Returns a list that changes rarely, or null while there is none. The copy on the device shows at once. A new one is
 * fetched if the copy is older than `maxAge` milliseconds.
 */
export function useGetJSONWithStorage<Data>(path: string, maxAge = 0, perLanguage = false): Data | null {
  const timeKey = `timestore/${path}${perLanguage ? '/en' : ''}`;
  const { body, reloadIfOlder } = useStoredReply<Data>(path, { timeKey });
  useEffect(() => void reloadIfOlder(maxAge), [reloadIfOlder, maxAge]);
  return body || null;
}
