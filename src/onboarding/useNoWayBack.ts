import { useEffect } from 'react';
import { onBack } from '@/device/back';
import { useTypedNavigation } from '@/navigation/navigate';

/**
 * Milliseconds until the handler is added. It must come after the navigation's own, because the newest handler is asked
 * first.
 */
const handlerWaitMs = 50;

/** Disables the phone's back button on this screen. */
export function useNoWayBack() {
  const { isFocused } = useTypedNavigation();
  useEffect(() => {
    let stop = () => {};
    const timer = setTimeout(() => {
      stop = onBack(isFocused);
    }, handlerWaitMs);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [isFocused]);
}
