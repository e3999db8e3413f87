import { useEffect, useRef } from 'react';
import { useNotification } from './NotificationHost';

type Props = {
  errorText?: string | null;
  /** A new value shows the text again: a random number made with the error, or an object made anew at each attempt. */
  random?: unknown;
};

/**
 * Renders nothing itself. It shows its screen's error as a banner, once for each change of `random`, and hides the
 * banner when there is no text.
 */
export function ErrorBox({ errorText, random }: Props) {
  const { showNotification } = useNotification();
  const lastShown = useRef(random);
  const hide = useRef<() => void>(undefined);
  useEffect(() => {
    if (!errorText) {
      hide.current?.();
      hide.current = undefined;
    }
    if (!errorText || random === lastShown.current) return;
    lastShown.current = random;
    hide.current = showNotification({ title: 'ALERT', message: errorText, additionalProps: { type: 'error' } });
  }, [errorText, random, showNotification]);
  return null;
}
