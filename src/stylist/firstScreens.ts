import type { Registry } from '@/navigation/registry';
import type { StylistParams } from './screens';

/** The home that a returning user begins with. */
export const firstStylistScreens: Registry<Pick<StylistParams, 'services'>> = {
  services: { load: () => import('./home/ServicesScreen') },
};
