import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { subscribeToErrors } from '@/state/events';
import { useNotification } from '@/ui/NotificationHost';

/** Shows what `showError` says, over any screen. */
export function InAppErrorComponent({ children }: { children: ReactNode }) {
  const { showNotification } = useNotification();
  const show = useEffectEvent((message: string) =>
    showNotification({ title: 'ALERT', message, additionalProps: { type: 'error' } }),
  );
  useEffect(() => {
    const subscription = subscribeToErrors((message) => show(message));
    return () => subscription.unsubscribe();
  }, []);
  return children;
}
