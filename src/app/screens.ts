import type { Registry } from '@/navigation/registry';

export type AppParams = { landingScreen: undefined };
export const appScreens: Registry<AppParams> = { landingScreen: { load: () => import('./LandingScreen') } };
