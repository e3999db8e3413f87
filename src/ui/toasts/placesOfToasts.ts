import type { ReactNode } from 'react';

export type ShownToast = {
  id: number;
  toastKey: string;
  backgroundColor?: string;
  body: ReactNode;
  /** Unknown until the toast has been laid out; it stays unseen till then. */
  height?: number;
  /** Fades out; its room is free already. */
  isLeaving?: boolean;
};

const topMargin = 64;
const bottomMargin = 96;
const gap = 10;

/** Where the toasts stand in the window, by id: a column in the order they came, hanging from the top or standing on the bottom. */
export function placesOfToasts(toasts: readonly ShownToast[], isAtTop: boolean, windowHeight: number) {
  const placed = toasts.filter((toast) => toast.height !== undefined && !toast.isLeaving);
  const room = ({ height = 0 }: ShownToast) => height + gap;
  const columnHeight = placed.reduce((sum, toast) => sum + room(toast), 0);
  let y = isAtTop ? topMargin : windowHeight - bottomMargin - columnHeight;
  const places = new Map<number, number>();
  for (const toast of placed) {
    places.set(toast.id, y);
    y += room(toast);
  }
  return places;
}
