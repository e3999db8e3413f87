import type { ReactNode } from 'react';

/** A control in all its states, as the gallery shows it. */
export interface Shown {
  name: string;
  states: { label: string; element: ReactNode }[];
  /** Shown within a page's margins. */
  isInset?: boolean;
}

/** Makes a `Shown` from a record of labels and elements. */
export const shown = (name: string, states: Record<string, ReactNode>): Shown => ({
  name,
  states: Object.entries(states).map(([label, element]) => ({ label, element })),
});

export const press = () => {};
