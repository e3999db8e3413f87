import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppSelector } from '@/state/hooks';
import { navigateByName } from './navigate';
import { ScreenNames } from './screenNames';

/** For the home screen: nothing of it shows without the consent to the terms. Whoever gets there all the same is led to the intro. */
export function useIntroFirst(): { hasAgreed: boolean } {
  const hasAgreed = useAppSelector(({ terms }) => Boolean(terms.agree));
  useFocusEffect(
    useCallback(() => {
      if (!hasAgreed) navigateByName(ScreenNames.intro);
    }, [hasAgreed]),
  );
  return { hasAgreed };
}
