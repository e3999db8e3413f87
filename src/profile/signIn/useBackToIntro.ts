import { useEffect, useEffectEvent } from 'react';
import { onBack } from '@/device/back';
import { isAndroid } from '@/device/platform';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';

/** After the navigation's own handler: the newest one is asked first. */
const handlerWaitMs = 50;

/** Android's back button leads to the intro, whatever lies below this screen. */
export function useBackToIntro() {
  const { isFocused, replace } = useTypedNavigation();
  const goToIntro = useEffectEvent(() => {
    if (!isFocused()) return false;
    replace(ScreenNames.intro);
    return true;
  });
  useEffect(() => {
    if (!isAndroid) return;
    let stop = () => {};
    const timer = setTimeout(() => {
      stop = onBack(() => goToIntro());
    }, handlerWaitMs);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);
}
