import { useTimer } from '@/state/timers';
import { loadLaterIcons } from '@/ui/icons/Icon';

const startMs = 1500;

/** Has the icons of all later screens at hand before the user gets there. */
export function usePrefetchIcons() {
  useTimer(() => void loadLaterIcons().catch(() => {}), startMs); // then they load when they are drawn
}
