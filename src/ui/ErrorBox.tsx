import { useEffect, useRef } from 'react';
import { useNotification } from './NotificationHost';

type Props = {
  errorText?: string | null;
  /** A new value shows the text again: a number drawn when the error arose, or a mark renewed at each attempt. */
  random?: unknown;
};

/**
 * Draws nothing: shows its screen's error as a banner, once for each new `random` after the one it began with. Without a
 * text it takes the banner away.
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
