import { useAccountContext } from '@/api/AccountProvider';
import { latest } from '@/api/latest';
import type { ColortypeTask } from '@/api/tasksAPI';
import { sleep, withTimeLimit } from '@/general/retries';

/** Module-wide, because saving goes on after the screen has closed. It stops when the user signs out. */
const saving = latest();
const attempts = 3;
const limitMs = 6000;

/** Returns a function that saves the types in the profile, in up to three attempts. Resolves to whether that worked. */
export function useSaveTypes() {
  const { profilePatchAsync } = useAccountContext();
  return async function saveTypes({ archetype_id, color_type_id, task_id }: ColortypeTask): Promise<boolean> {
    const turn = saving.start();
    const found = { archetype_id, color_type_id, favorite_ct_task_id: task_id, do_not_log_at_ct_change: true };
    const patch = { ...found, sf_color: true, sf_fabric: true, sf_print: true, sf_shape: true };
    for (let attempt = 1; attempt <= attempts; attempt++) {
      if (attempt > 1) await sleep(1000);
      if (!turn.isCurrent()) break;
      const result = await withTimeLimit(profilePatchAsync(patch), limitMs).catch(() => undefined);
      if (result?.saved) return true;
    }
    return false;
  };
}
