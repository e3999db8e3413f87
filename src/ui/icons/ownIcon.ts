import type { IconNode } from 'lucide';

/** An icon that lucide lacks, made to match: its outlines on the same grid of 24. */
export const ownIcon = (...outlines: string[]): IconNode => outlines.map((d) => ['path', { d }]);
