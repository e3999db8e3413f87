import type { ReactNode } from 'react';

export type ShownToast = {
  id: number;
  toastKey: string;
  backgroundColor?: string;
  body: ReactNode;
  /** Undefined until the toast has been laid out. Until then it is invisible. */
  height?: number;
  /** It is fading out, and its space is already free. */
  isLeaving?: boolean;
};

const topMargin = 64;
const bottomMargin = 96;
const gap = 10;

/**
 * Returns where the toasts stand in the window, by id: in one column, in the order in which they came, which begins at
 * the top or ends at the bottom.
 */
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
