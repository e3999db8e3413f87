import type { Resource } from '../resource';
import { bodyScan } from './bodyScan';
import { remoteConfig } from './remoteConfig';
import { shopSites } from './shops';
import { site } from './site';
import { socialSignIn } from './socialSignIn';
import { telemetry } from './telemetry';
import { weather } from './weather';

/** Services that aren't ours: the app finds them under /outside/, so that it runs without any of them. */
export const outside: Resource = (app, world) => {
  for (const addTo of [remoteConfig, telemetry, socialSignIn, weather, site, shopSites, bodyScan]) addTo(app, world);
};
