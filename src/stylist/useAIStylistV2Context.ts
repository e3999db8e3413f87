import { sharedState, useShared } from '@/state/sharedState';
import type { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { AIStylistV2Sections } from './flows';

type EventName = (typeof AnalyticsEventsEnum)[keyof typeof AnalyticsEventsEnum];
type Params = Record<string, unknown>;
type Way = { flow?: string; section?: AIStylistV2Sections };

/** Where the user opened the stylist from, and which service they use. */
const way = sharedState<Way>({});

const operations = {
  setFlow: (flow: string | undefined) => way.set((now) => ({ ...now, flow })),
  setSection: (section: AIStylistV2Sections | undefined) => way.set((now) => ({ ...now, section })),
  sendFlowEvent: (event: EventName, params?: Params) =>
    KivAnalytics.sendEvent(event, { from: way.get().flow || 'unknown', ...params }),
  /** Reports nothing until the flow is known. */
  sendFlowAndSectionEvent(event: EventName, params?: Params) {
    const { flow, section } = way.get();
    if (flow) KivAnalytics.sendEvent(event, { from: flow, stylist_section: section, ...params });
  },
};

/** The stylist's events say where the user came from. The wardrobe's events have a flow of their own. */
export const useAIStylistV2Context = () => ({ ...useShared(way), ...operations });
