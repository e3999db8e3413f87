import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let calls = 0;

/**
 * Keeps the screen on until the returned function is called. Each call counts for itself: ending one doesn't end the
 * others.
 */
export function keepAwake(): () => void {
  const tag = String(calls++);
  activateKeepAwakeAsync(tag).catch(() => {}); // not important enough for an error
  return () => void deactivateKeepAwake(tag).catch(() => {});
}
