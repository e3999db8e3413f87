import { useEffect } from 'react';
import { useLatest } from '@/api/latest';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { useRequestNotificationPermission } from '@/telemetry/useNotificationPrompt';

/**
 * Returns a function that asks for permission to send notifications, and then calls `goOn`. Users may leave the slide
 * without answering: `goOn` isn't called after that.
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
