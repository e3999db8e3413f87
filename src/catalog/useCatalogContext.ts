import { useMemo } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import type { CatalogFilters } from '@/api/catalogAPI';
import { useShared } from '@/state/sharedState';
import { useMyStyleInvite } from '@/styleformula/useMyStyleInvite';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { chosenFilters, setAllFilters, styleFormulaSwitch } from './filterState';
import { useFilter } from './parts/useFilter';

/** The filters that all lists of the catalog share, and the functions that change them. */
export function useCatalogContext() {
  const { gender, color_type_id, archetype_id } = useAccountContext();
  const chosen = useShared(chosenFilters);
  const allFilters: CatalogFilters = useMemo(() => ({ ...chosen, gender }), [chosen, gender]);
  const styleFormulaSwitcher = useShared(styleFormulaSwitch);
  const invite = useMyStyleInvite();
  const { updateFilters } = useFilter();

  /** Sets the personal switches (see `useFilter`). Users who lack a type are invited to find it out instead. */
  function updatePersonalFilters(filterColortype?: boolean, filterArchetype?: boolean, needsTypes = true) {
    const isGiven = filterColortype !== undefined || filterArchetype !== undefined;
    if (needsTypes && isGiven && !(color_type_id && archetype_id)) {
      invite();
      return;
    }
    updateFilters(filterColortype, filterArchetype);
  }

  return {
    allFilters,
    setAllFilters,
    updatePersonalFilters,
    styleFormulaSwitcher,
    setStyleFormulaSwitcher,
  };
}

function setStyleFormulaSwitcher(isOn: boolean) {
  if (isOn === styleFormulaSwitch.get()) return;
  KivAnalytics.sendEvent(isOn ? AnalyticsEventsEnum.catalogFsSwitchOn : AnalyticsEventsEnum.catalogFsSwitchOff);
  styleFormulaSwitch.set(isOn);
}
