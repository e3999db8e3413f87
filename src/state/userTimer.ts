import { whenUserChanges } from './sharedState';

/**
 * Returns a timer, outside React, for something that is done for the user. It stops when the user changes. Each
 * `start` replaces the one before.
 */
export function userTimer() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(timer);
  whenUserChanges(stop);
  function start(callback: () => unknown, ms: number) {
    stop();
    timer = setTimeout(callback, ms);
  }
  return { start, stop };
}
