import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';

import { subscribeToErrors, subscribeToNewAttempts } from '@/state/events';
import { useNotification } from '@/ui/NotificationHost';

/** Shows the messages of `showError` over any screen, until `hideError` is called or their time is over. */
export function InAppErrorComponent({ children }: { children: ReactNode }) {
  const { showNotification } = useNotification();
  const hide = useRef<() => void>(undefined);
  const show = useEffectEvent((message: string) => {
    hide.current = showNotification({ title: 'ALERT', message, additionalProps: { type: 'error' } });
  });
  useEffect(() => {
    const subscriptions = [
      subscribeToErrors((message) => show(message)),
      subscribeToNewAttempts(() => hide.current?.()),
    ];
    return () => subscriptions.forEach((subscription) => subscription.unsubscribe());
  }, []);
  return children;
}
