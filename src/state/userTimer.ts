import { whenUserChanges } from './sharedState';

/** A wait on the user's behalf, outside React: it ends when they leave, and each start takes the place of the one before. */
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
