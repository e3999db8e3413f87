import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let calls = 0;

/** Keeps the phone's screen from going dark until the returned function is called, whoever else ends theirs before. */
export function keepAwake(): () => void {
  const tag = String(calls++);
  activateKeepAwakeAsync(tag).catch(() => {}); // a comfort, no more
  return () => void deactivateKeepAwake(tag).catch(() => {});
}
