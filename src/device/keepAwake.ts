import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Keeps the phone's screen from going dark until the function it gives back is called. */
export function keepAwake(): () => void {
  activateKeepAwakeAsync().catch(() => {}); // a comfort, no more
  return () => void deactivateKeepAwake().catch(() => {});
}
