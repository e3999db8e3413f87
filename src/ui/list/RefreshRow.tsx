import type { ReactNode } from 'react';

export interface RefreshRowProps {
  isRefreshing: boolean;
  onRefresh: () => void;
}

/** Phones have the pull of the list itself. */
export function RefreshRow(_: RefreshRowProps): ReactNode {
  return null;
}
