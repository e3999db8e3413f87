import { anyone } from '@/api/api';
import { postArbitraryData } from '@/api/feedbackAPI';
import { appAnalytics } from '@/device/appAnalytics';
import type { DeepLink } from '@/device/attribution';
import { deviceInfo } from '@/device/deviceInfo';
import { setAppInstalledRefCode } from '@/state/actions';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { KivAmplitudeAnalyticsPropertiesEnum as properties } from '@/telemetry/userProperties';
import { followLink, type LinkTarget } from './followLink';

/** Reports what the attribution service knows about the link behind this launch, and follows the link. */
export function handleDeepLink(link: DeepLink, target: LinkTarget) {
  const { deepLinkStatus, status, data } = link;
  void postArbitraryData({ type: 'deep_link_open', data: withoutSecrets(link) }, anyone);
  if (deepLinkStatus === 'NOT_FOUND' || !data || (status === 'success' && !data.deep_link_value)) {
    target.dispatch(setAppInstalledRefCode(null));
    return target.hideSplashScreen();
  }
  deviceInfo.uniqueId().then(
    (id) => appAnalytics.userProperty('deviceId', id),
    () => {},
  );
  void setAnalyticsUserProperty(properties.first_app_launch_at, localTime());

  const { deep_link_value = '', deep_link_sub1, media_source, campaign, campaign_id } = data;
  if (status === 'success') followLink(deep_link_value, deep_link_sub1, target).catch(() => {});
  if (deep_link_value === 'token_auth' && deep_link_sub1) return;

  void setAnalyticsUserProperty(properties.appsflyer_media_source, media_source);
  void setAnalyticsUserProperty(properties.appsflyer_campaign, campaign);
  if (campaign_id) void setAnalyticsUserProperty(properties.appsflyer_campaign_id, campaign_id);
}

/** Leaves out the link's code or token: anyone who reads the diagnostics could sign in with it. */
function withoutSecrets({ deepLinkStatus, status, data }: DeepLink) {
  const { deep_link_value, media_source, campaign } = data ?? {};
  return { deepLinkStatus, status, data: { deep_link_value, media_source, campaign } };
}

/** Returns the local time, such as "2026-02-03 07:05:09". */
function localTime() {
  const now = new Date();
  now.setMinutes(now.getMinutes() - now.getTimezoneOffset());
  return now.toISOString().slice(0, 19).replace('T', ' ');
}
