import type { ReactNode } from 'react';

/** The browser's stack sees to it itself. */
export const PressGuard = (): ReactNode => null;
