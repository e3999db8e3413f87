import type { Registry } from '@/navigation/registry';
import type { StylistParams } from './screens';

/**
 * The home screen, where returning users start. Its code comes with the app's start, as import() would fetch it only
 * afterwards. A new user's start doesn't run it.
 */
export const firstStylistScreens: Registry<Pick<StylistParams, 'services'>> = {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- see above
  services: { load: async () => require('./home/ServicesScreen') as typeof import('./home/ServicesScreen') },
};
