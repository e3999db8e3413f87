/** Fetches the code of all later screens while the app is idle, so that they open without a connection, too. */
export const fetchRestOfCode = () => (globalThis as { fetchRestOfCode?: () => void }).fetchRestOfCode?.();
