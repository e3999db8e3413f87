import type { ReactNode } from 'react';

export interface TopWindowProps {
  isEmpty: boolean;
  children: ReactNode;
}

/** Lies over all that is drawn before it. iPhones need more for that. */
export const TopWindow = ({ children }: TopWindowProps) => children;
