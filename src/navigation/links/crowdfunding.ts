import { showDialog } from '@/device/dialog';
import { openUrl } from '@/device/links';
import { settings } from '@/settings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/** Opens the page where users can become shareholders, in the phone's browser. */
export async function openCrowdfundingPage() {
  const url = settings.crowdfundingUrl;
  if (await openUrl(url)) KivAnalytics.sendEvent(AnalyticsEventsEnum.crowdcubeWebviewView, { from: 'push' });
  else showDialog(`Unknown error while opening URL: ${url}. Please try again later`);
}
