import type { Registry } from '@/navigation/registry';

/** `scrollToOutfits`: a link leads to the outfits. */
export type StylistParams = { services: { scrollToOutfits?: boolean } | undefined };
export const stylistScreens: Registry<StylistParams> = { services: { load: () => import('./ServicesScreen') } };
