import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppSelector } from '@/state/hooks';
import { navigateByName } from './navigate';
import { ScreenNames } from './screenNames';

/**
 * For the home screen, which must stay hidden until the user has agreed to the terms. Users who get there without are
 * led to the intro.
 */
export function useIntroFirst(): { hasAgreed: boolean } {
  const hasAgreed = useAppSelector(({ terms }) => Boolean(terms.agree));
  useFocusEffect(
    useCallback(() => {
      if (!hasAgreed) navigateByName(ScreenNames.intro);
    }, [hasAgreed]),
  );
  return { hasAgreed };
}
