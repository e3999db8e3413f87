import type { CatalogFilters } from '@/api/catalogAPI';
import { latest } from '@/api/latest';
import { readExperiments } from '@/state/experiments';
import { createStorage, parseStored } from '@/state/keyValue';
import { sharedState } from '@/state/sharedState';
import { isSet } from './parts/kinds';

/**
 * The filters that the user has chosen for all lists of the catalog. The gender isn't among them: it belongs to the
 * account.
 */
export const chosenFilters = sharedState<CatalogFilters>({ use_style_formula: true });
/** Whether the catalog follows the user's style formula. */
export const styleFormulaSwitch = sharedState(true);

/** Merges the given filters into the current ones. */
export const setAllFilters = (patch: CatalogFilters) => chosenFilters.set((filters) => ({ ...filters, ...patch }));

const kept = createStorage('CatalogProvider');

function keep() {
  const filters = Object.entries(chosenFilters.get()).filter(([, value]) => isSet(value));
  void kept.setItem(JSON.stringify(Object.fromEntries(filters)));
}

/**
 * Users of the newer catalog find their filters again at the next start. Filters chosen before they are read have
 * priority.
 */
async function restore() {
  const turn = latest().start();
  const { catalogV3 } = await readExperiments();
  const filters = catalogV3.value ? parseStored<CatalogFilters>(await kept.getItem().catch(() => null)) : null;
  if (turn.isCurrent()) chosenFilters.set((chosen) => ({ ...filters, ...chosen }));
  keep();
  chosenFilters.subscribe(keep);
}

void restore();
