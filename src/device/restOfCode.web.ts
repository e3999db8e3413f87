/** Fetches, in quiet moments, all that later screens need: then they open without a line, too. */
export const fetchRestOfCode = () => (globalThis as { fetchRestOfCode?: () => void }).fetchRestOfCode?.();
