import type { ReactNode } from 'react';

/** Needed on phones only: the browser's stack has a guard of its own. */
export const PressGuard = (): ReactNode => null;
