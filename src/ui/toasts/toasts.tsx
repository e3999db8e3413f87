import type { ReactNode } from 'react';
import { afterwards } from '@/general/timers';
import { sharedState } from '@/state/sharedState';
import { Text } from '../Text';
import { spacing } from '../theme';
import { useAnnouncement } from '../useAnnouncement';
import type { ShownToast } from './placesOfToasts';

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

function addToast({ toastKey, time, backgroundColor }: ToastOptions, body: ReactNode) {
  const toast = { id: ++count, toastKey, backgroundColor, body };
  toasts.set(({ all }) => ({ all: [...all, toast], isAtTop: toastKey.includes('message') }));
  afterwards(() => closeToasts(toastKey), time || usualTime);
}

export const showToastWithComponent = (request: ToastWithComponent) => addToast(request, request.component);

export const showToastWithText = (request: ToastWithText) =>
  addToast(request, <PlainToast text={request.text} color={request.textColor} />);

function PlainToast({ text, color }: { text: string; color: string }) {
  useAnnouncement(text);
  return <Text style={{ color, padding: spacing.extraSmall }}>{text}</Text>;
}

const change = (isMeant: (toast: ShownToast) => boolean, changes: Partial<ShownToast>) =>
  toasts.set((now) => ({ ...now, all: now.all.map((toast) => (isMeant(toast) ? { ...toast, ...changes } : toast)) }));

/** Hides all toasts with this key at once. */
export const closeToasts = (toastKey: string) => change((toast) => toast.toastKey === toastKey, { isLeaving: true });
export const measureToast = (id: number, height: number) => change((toast) => toast.id === id, { height });
export const dropToast = (id: number) =>
  toasts.set((now) => ({ ...now, all: now.all.filter((toast) => toast.id !== id) }));
