import { useEffect } from 'react';
import { onBack } from '@/device/back';
import { useTypedNavigation } from '@/navigation/navigate';

/** After the navigation's own handler: the newest one is asked first. */
const handlerWaitMs = 50;

/** The phone's back button does nothing on this screen. */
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
