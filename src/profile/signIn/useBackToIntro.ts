import { useEffect, useEffectEvent } from 'react';
import { onBack } from '@/device/back';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppSelector } from '@/state/hooks';

/** After the navigation's own handler: the newest one is asked first. */
const handlerWaitMs = 50;

/**
 * The back button leads to the intro: whoever hasn't agreed to the terms finds nothing else below. With `always`, those
 * who use the app already get there, too.
 */
export function useBackToIntro({ always = false } = {}) {
  const { isFocused, replace, goBack } = useTypedNavigation();
  const hasAgreed = useAppSelector(({ terms }) => terms.agree);
  const leadsToIntro = !hasAgreed || always;
  const goToIntro = useEffectEvent(() => {
    if (!isFocused() || !leadsToIntro) return false;
    replace(ScreenNames.intro);
    return true;
  });
  useEffect(() => {
    let stop = () => {};
    const timer = setTimeout(() => {
      stop = onBack(() => goToIntro());
    }, handlerWaitMs);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);
  return () => (leadsToIntro ? replace(ScreenNames.intro) : goBack());
}
