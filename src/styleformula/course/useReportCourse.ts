import { invokeOnce } from '@/general/time';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAmplitudeAnalyticsPropertiesEnum } from '@/telemetry/userProperties';
import { useSendEventOnce } from '@/telemetry/useSendEventOnce';

const { courseShown, courseCompleted } = KivAmplitudeAnalyticsPropertiesEnum;
const note = (key: typeof courseShown | typeof courseCompleted) =>
  void invokeOnce({ key, cb: () => void setAnalyticsUserProperty(key, true) });

/** Returns functions that report the course's beginning and end to analytics, each once per user. */
export function useReportCourse() {
  const sendStart = useSendEventOnce({ event: AnalyticsEventsEnum.courseStart });
  const sendEnd = useSendEventOnce({ event: AnalyticsEventsEnum.courseComplete });
  function reportStart() {
    note(courseShown);
    void sendStart();
  }
  function reportEnd() {
    note(courseCompleted);
    void sendEnd();
  }
  return { reportStart, reportEnd };
}
