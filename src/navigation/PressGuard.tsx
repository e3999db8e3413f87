import type { ReactNode } from 'react';

/** Only Android needs one: iPhones take no presses while screens move, and the browser's stack sees to it itself. */
export const PressGuard = (): ReactNode => null;
