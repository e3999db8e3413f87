import type { CSSProperties, ReactNode } from 'react';

export const TabLayers = ({ children }: { children: ReactNode }) => (
  <div style={{ position: 'relative', flex: 1 }}>{children}</div>
);

/** A tab's screens. Hidden tabs stay in the page, to keep their scroll position. */
export const TabLayer = ({ shown, children }: { shown: boolean; children: ReactNode }) => (
  <div style={{ ...filling, visibility: shown ? undefined : 'hidden' }}>{children}</div>
);

const filling: CSSProperties = { position: 'absolute', inset: 0, display: 'flex', flexDirection: 'column' };
