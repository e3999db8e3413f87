/** The hanger on a grid of 20 x 16: its hook, and two bands that cross to form the shoulders. */
export const hangerMark = [
  'M10 6.6V5.4a2 2 0 1 0-2-2',
  'M1.2 12C4.8 8 7.6 7.6 10 10.2s5.2 4.6 8.8 3.8',
  'M18.8 12c-3.6-4-6.4-4.4-8.8-1.8S4.8 14.8 1.2 14',
];
