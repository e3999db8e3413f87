import type { ReactNode } from 'react';

export interface TopWindowProps {
  isEmpty: boolean;
  children: ReactNode;
}

/** Shows its children above everything that is rendered before it. On iPhones that takes a window of its own. */
export const TopWindow = ({ children }: TopWindowProps) => children;
