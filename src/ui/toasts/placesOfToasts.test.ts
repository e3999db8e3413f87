import { placesOfToasts, type ShownToast } from './placesOfToasts';

const toast = (id: number, height?: number, isLeaving?: boolean): ShownToast => ({
  id,
  toastKey: `toast-${id}`,
  body: null,
  height,
  isLeaving,
});

test('toasts hang from the top or stand on the bottom, in the order they came', () => {
  const toasts = [toast(1, 40), toast(2, 60, true), toast(3, 50), toast(4)];
  expect([...placesOfToasts(toasts, true, 812)]).toEqual([
    [1, 64],
    [3, 114],
  ]);
  expect([...placesOfToasts(toasts, false, 812)]).toEqual([
    [1, 606],
    [3, 656],
  ]);
});
