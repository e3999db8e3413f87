import { useEffect } from 'react';
import { useLatest } from '@/api/latest';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { useRequestNotificationPermission } from '@/telemetry/useNotificationPrompt';

/**
 * Gives the operation that asks whether the app may notify the user, and then goes on. Nobody has to answer: who leaves
 * the slide another way is not moved by a late answer.
 */
export function useAskForPushes(isCurrentSlide: boolean) {
  const navigation = useTypedNavigation();
  const request = useRequestNotificationPermission();
  const questions = useLatest();
  useEffect(() => (isCurrentSlide ? () => questions.drop() : undefined), [isCurrentSlide, questions]);

  return function ask(goOn: () => void) {
    const { isCurrent } = questions.start();
    void request({ fromScreen: getCurrentRoute(navigation)?.name, onContinue: () => isCurrent() && goOn() });
  };
}
