import { useEffect } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { capitalize } from '@/general/capitalize';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { KivAmplitudeAnalyticsPropertiesEnum as properties, type UserProperty } from '@/telemetry/userProperties';
import { useWardrobeFilter } from './useStyleFormulaContext';

/** Keeps the analytics properties about the user's style formula up to date. Used once, outside all screens. */
export function useReportStyleFormula() {
  const account = useAccountContext();
  const { staticResources, figureTypes } = useHandbooksContext();
  const isWardrobeFilterOn = useWardrobeFilter();
  const { color_types, archetypes } = staticResources;

  const figure = figureTypes.find(
    ({ figure_type_id, gender }) => figure_type_id === account.figure_type_id && gender === account.gender,
  );

  useProperty(properties.is_body_type_enabled, account.sf_shape);
  useProperty(properties.is_style_type_fabrics_enabled, account.sf_fabric);
  useProperty(properties.is_color_type_enabled, account.sf_color);
  useProperty(properties.is_style_type_prints_enabled, account.sf_print);
  useProperty(properties.is_wardrobe_enabled, isWardrobeFilterOn);
  useProperty(properties.color_type, keyOf(color_types.female, 'color_type_id', account.color_type_id));
  useProperty(properties.style_type, keyOf(archetypes.female, 'archetype_id', account.archetype_id));
  useProperty(properties.height, account.height || undefined);
  useProperty(properties.body_type, account.figure_type_id ? capitalize(figure?.title ?? '') : undefined);
}

function useProperty(name: UserProperty, value: boolean | number | string | undefined) {
  useEffect(() => {
    if (value !== undefined) void setAnalyticsUserProperty(name, value);
  }, [name, value]);
}

/** The key under which the reference data lists the user's type. */
const keyOf = <Id extends string>(entries: Record<string, Record<Id, number>>, id: Id, wanted: number | null) =>
  Object.keys(entries).find((key) => wanted && entries[key][id] === wanted);
