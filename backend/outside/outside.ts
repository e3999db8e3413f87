import type { Resource } from '../resource';
import { bodyScan } from './bodyScan';
import { remoteConfig } from './remoteConfig';
import { shopSites } from './shops';
import { site } from './site';
import { socialSignIn } from './socialSignIn';
import { telemetry } from './telemetry';
import { weather } from './weather';

/** Stand-ins for services that aren't ours. The app finds them under /outside/, so it runs without the real ones. */
export const outside: Resource = (app, world) => {
  for (const addTo of [remoteConfig, telemetry, socialSignIn, weather, site, shopSites, bodyScan]) addTo(app, world);
};
