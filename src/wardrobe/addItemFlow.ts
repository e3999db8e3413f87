import { getCurrentRoute, navigationRef } from '@/navigation/navigate';
import { sharedState, useShared } from '@/state/sharedState';
import type { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

type EventName = (typeof AnalyticsEventsEnum)[keyof typeof AnalyticsEventsEnum];
type Handler = () => void;

/** How the user is adding garments at the moment: "camera", "gallery", "text_search" … */
const flow = sharedState<string | null>(null);
/** Set by the screen where adding begins, called by the one where it ends. */
const handler = sharedState<{ call: Handler | null }>({ call: null });

export const setFlow = (name: string | null) => flow.set(name);
export const setAddItemHandler = (call: Handler | null) => handler.set({ call });

export const useAddItemFlow = () => ({ flow: useShared(flow), addItemHandler: useShared(handler).call });

/** Reports a step of adding garments. Outside of a flow nothing is reported, unless `params` name one. */
export function sendFlowEvent(name: EventName, params: Record<string, unknown> = {}) {
  if (!flow.get() && !params.flow) return;
  KivAnalytics.sendEvent(name, { flow: flow.get(), from: getCurrentRoute(navigationRef)?.name, ...params });
}
