import type { ReactNode } from 'react';

export interface RefreshRowProps {
  isRefreshing: boolean;
  onRefresh: () => void;
}

/** Needed in browsers only: on phones the list itself can be pulled. */
export function RefreshRow(_: RefreshRowProps): ReactNode {
  return null;
}
