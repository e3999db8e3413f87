import { fetchRestOfCode } from '@/device/restOfCode';
import { useTimer } from '@/general/timers';
import { loadLateParts } from '@/ui/latePart';

const startMs = 1500;

/** Has at hand what the first screen does without, before the user gets there. */
export const useLoadLateParts = () => useTimer(() => void loadLateParts().then(fetchRestOfCode), startMs);
