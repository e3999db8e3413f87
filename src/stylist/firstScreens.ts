import type { Registry } from '@/navigation/registry';
import type { StylistParams } from './screens';

/** The home screen, where returning users start. */
export const firstStylistScreens: Registry<Pick<StylistParams, 'services'>> = {
  services: { load: () => import('./home/ServicesScreen') },
};
