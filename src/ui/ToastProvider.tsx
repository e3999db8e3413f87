import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { afterwards } from '@/general/timers';
import { whenUserChanges } from '@/state/sharedState';
import { Text } from './Text';
import type { ShownToast } from './toasts/placesOfToasts';
import { ToastStack } from './toasts/ToastStack';

type ToastOptions = {
  /** A fixed prefix, a hyphen and a random number. A key that contains "message" takes all toasts to the top. */
  toastKey: string;
  /** 5,000 ms unless given. */
  time?: number;
  backgroundColor?: string;
};
type ToastWithComponent = ToastOptions & { component: ReactNode };
type ToastWithText = ToastOptions & { text: string; textColor: string };
export type ToastRequest = ToastWithComponent | ToastWithText;

const usualTime = 5000;

const ignore = () => {};
export const ToastContext = createContext({
  showToastWithComponent: ignore as (request: ToastWithComponent) => void,
  showToastWithText: ignore as (request: ToastWithText) => void,
  /** Removes the toast at once. */
  handleToastCloseButtonPress: ignore as (toastKey: string) => void,
});

/** Short notices over the whole app, which outlive the screen that asked for them. */
export const useToastContext = () => useContext(ToastContext);

export function ToastProvider({ children }: { children: ReactNode }) {
  const [toasts, setToasts] = useState<ShownToast[]>([]);
  const [isAtTop, setIsAtTop] = useState(false);
  const count = useRef(0);
  useEffect(() => whenUserChanges(() => setToasts([])), []);

  const change = (isMeant: (toast: ShownToast) => boolean, changes: Partial<ShownToast>) =>
    setToasts((all) => all.map((toast) => (isMeant(toast) ? { ...toast, ...changes } : toast)));
  const remove = (toastKey: string) => change((toast) => toast.toastKey === toastKey, { isLeaving: true });

  const add = ({ toastKey, time, backgroundColor }: ToastOptions, body: ReactNode) => {
    const id = ++count.current;
    setIsAtTop(toastKey.includes('message'));
    setToasts((all) => [...all, { id, toastKey, backgroundColor, body }]);
    afterwards(() => remove(toastKey), time || usualTime);
  };

  return (
    <ToastContext
      value={{
        showToastWithComponent: (request) => add(request, request.component),
        showToastWithText: (request) => add(request, <Text style={{ color: request.textColor }}>{request.text}</Text>),
        handleToastCloseButtonPress: remove,
      }}
    >
      {children}
      <ToastStack
        toasts={toasts}
        isAtTop={isAtTop}
        onMeasure={(id, height) => change((toast) => toast.id === id, { height })}
        onClose={remove}
        onGone={(id) => setToasts((all) => all.filter((toast) => toast.id !== id))}
      />
    </ToastContext>
  );
}
