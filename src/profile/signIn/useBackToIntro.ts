import { useEffect, useEffectEvent } from 'react';
import { onBack } from '@/device/back';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppSelector } from '@/state/hooks';

/**
 * Milliseconds until the handler is added. It must come after the navigation's own, because the newest handler is asked
 * first.
 */
const handlerWaitMs = 50;

/**
 * Lets the back button lead to the intro for users who haven't agreed to the terms: there is no other screen for them.
 * With `always` it does so for all users.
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
