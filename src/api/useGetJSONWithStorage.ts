import { useEffect } from 'react';
import { useStoredReply } from './useStoredReply';

/**
 * A list that changes rarely: the copy on the device shows at once, and a new one is fetched when it is older than
 * `maxAge` milliseconds. null while there is none.
 */
export function useGetJSONWithStorage<Data>(path: string, maxAge = 0, perLanguage = false): Data | null {
  const timeKey = `timestore/${path}${perLanguage ? '/en' : ''}`;
  const { body, reloadIfOlder } = useStoredReply<Data>(path, { timeKey });
  useEffect(() => void reloadIfOlder(maxAge), [reloadIfOlder, maxAge]);
  return body || null;
}
