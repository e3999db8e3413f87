import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { inShape } from '@/general/inShape';
import { strings } from '@/i18n/strings';
import { useAccountContext } from './AccountProvider';
import type { BodyMeasurements } from './account';
import { type AgeGroup, type Handbooks, type Partner, readHandbooks, type WidgetStore } from './handbooks';
import { useHandbooksReply } from './handbooks/useHandbooksReply';
import { useStoredReply } from './handbooks/useStoredReply';

export type BodyMeasurement = { title: string; resource_name: keyof BodyMeasurements };

type HandbooksContextValue = Handbooks & {
  /** The average age and the name of each age group, the last group first. */
  ageGroups: [averageAge: number, name: string][];
  /** The ten measurements in their order. */
  bodyMeasurements: BodyMeasurement[];
  /** The partner shops of the main screen. */
  partnersDynamicIcons: Partner[];
  /** Shops that open inside the app. */
  widgetStores: WidgetStore[];
  /** Calls `then` when the refresh has ended, whether or not it has succeeded. */
  refreshHandbooks: (then?: () => void) => void;
  refreshPartnersDynamic: () => Promise<void>;
  fetchWidgetStores: () => Promise<void>;
};

const HandbooksContext = createContext<HandbooksContextValue>({
  ...readHandbooks(null),
  ageGroups: [],
  bodyMeasurements: [],
  partnersDynamicIcons: [],
  widgetStores: [],
  refreshHandbooks() {},
  refreshPartnersDynamic: async () => {},
  fetchWidgetStores: async () => {},
});

/** The backend's reference data. Lists are empty until they have been received once. */
export const useHandbooksContext = () => useContext(HandbooksContext);

export function HandbooksProvider({ children }: { children: ReactNode }) {
  const { gender, filters: profileFilters } = useAccountContext();
  const { body, refreshHandbooks } = useHandbooksReply(gender);
  const stores = useStoredReply<WidgetStore[]>('handbooks/widget_stores');
  const partners = useStoredReply<Partner[]>('handbooks/main_screen_partners', { key: 'handbook/partners' });
  const fetchWidgetStores = stores.reload;
  const refreshPartnersDynamic = partners.reload;

  useEffect(() => void fetchWidgetStores(), [fetchWidgetStores]);

  // the backend chooses the partners by these three filters; all are defined once the server's profile has loaded
  const { age_group_id, plus_size, price_tier_group_id } = profileFilters;
  const filters = [age_group_id, plus_size, price_tier_group_id];
  const pickedBy = filters.includes(undefined) ? '' : filters.join();
  useEffect(() => void refreshPartnersDynamic(), [pickedBy, refreshPartnersDynamic]);

  const handbooks = readHandbooks(body);
  const value: HandbooksContextValue = {
    ...handbooks,
    ageGroups: handbooks.ageGroupsFull.map(pairOf).reverse(),
    bodyMeasurements: bodyMeasurements(),
    partnersDynamicIcons: inShape<Partner[]>(partners.body, []),
    widgetStores: inShape<WidgetStore[]>(stores.body, []),
    refreshHandbooks,
    refreshPartnersDynamic,
    fetchWidgetStores,
  };
  return <HandbooksContext value={value}>{children}</HandbooksContext>;
}

const pairOf = ({ average_age, display_name }: AgeGroup): [number, string] => [average_age, display_name];

const bodyMeasurements = (): BodyMeasurement[] => [
  { title: strings.height, resource_name: 'height' },
  { title: strings.neck, resource_name: 'neck' },
  { title: strings.shoulders, resource_name: 'shoulders' },
  { title: strings.handGirth, resource_name: 'hand_girth' },
  { title: strings.wrist, resource_name: 'wrist' },
  { title: strings.chest, resource_name: 'chest' },
  { title: strings.waist, resource_name: 'waist' },
  { title: strings.hips, resource_name: 'hips' },
  { title: strings.legCircumference, resource_name: 'leg_circumference' },
  { title: strings.legLength, resource_name: 'leg_length' },
];
