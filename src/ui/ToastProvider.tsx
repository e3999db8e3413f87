import type { ReactNode } from 'react';
import { afterwards } from '@/general/timers';
import { sharedState } from '@/state/sharedState';
import { useIsUncovered } from './inFront';
import { afterStart, latePart } from './latePart';
import { Text } from './Text';
import type { ShownToast } from './toasts/placesOfToasts';

const ToastStack = afterStart(latePart(async () => (await import('./toasts/ToastStack')).ToastStack));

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

export const toasts = sharedState<{ all: readonly ShownToast[]; isAtTop: boolean }>({ all: [], isAtTop: false });
let count = 0;

export const changeToasts = (isMeant: (toast: ShownToast) => boolean, changes: Partial<ShownToast>) =>
  toasts.set((now) => ({ ...now, all: now.all.map((toast) => (isMeant(toast) ? { ...toast, ...changes } : toast)) }));
const remove = (toastKey: string) => changeToasts((toast) => toast.toastKey === toastKey, { isLeaving: true });

function add({ toastKey, time, backgroundColor }: ToastOptions, body: ReactNode) {
  const toast = { id: ++count, toastKey, backgroundColor, body };
  toasts.set(({ all }) => ({ all: [...all, toast], isAtTop: toastKey.includes('message') }));
  afterwards(() => remove(toastKey), time || usualTime);
}

const operations = {
  showToastWithComponent: (request: ToastWithComponent) => add(request, request.component),
  showToastWithText: (request: ToastWithText) =>
    add(request, <Text style={{ color: request.textColor }}>{request.text}</Text>),
  /** Removes the toast at once. */
  handleToastCloseButtonPress: remove,
};

/** Short notices over the whole app, which outlive the screen that asked for them. */
export const useToastContext = () => operations;

/** Draws the toasts over its children, unless a sheet does. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const isUncovered = useIsUncovered();
  return (
    <>
      {children}
      {isUncovered && <ToastStack />}
    </>
  );
}
