import { useEffect, useState } from 'react';
import { crashReports } from '@/device/crashReports';
import { useTimer } from '@/general/timers';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { imagesLoadingManager } from '../imagesLoadingManager';

const reloadMs = 1000;
const longestMs = 60_000;

/**
 * Load handlers for a remote picture, and the number of the current attempt. A new number calls for a new view, which
 * loads from the start: a second after a failure, and whenever a load takes too long. Each slow load is given twice the
 * time of the one before, so that pictures arrive over slow lines too.
 */
export function useReloading(source: { uri?: string }) {
  const { uri } = source;
  const [attempt, setAttempt] = useState(0);
  const [slowLoads, setSlowLoads] = useState(0);
  const [state, setState] = useState<'still' | 'loading' | 'failed'>('still');

  const patienceMs = Math.min(reloadMs * 2 ** slowLoads, longestMs);
  const waitMs = { still: null, loading: patienceMs, failed: reloadMs }[state];
  useTimer(() => {
    if (state === 'loading') setSlowLoads(slowLoads + 1);
    setState('still');
    setAttempt(attempt + 1);
    if (uri) imagesLoadingManager.setImageLoading(uri);
  }, waitMs);

  useEffect(() => {
    if (!uri) return;
    return () => imagesLoadingManager.imageLoaded(uri);
  }, [uri]);

  return {
    attempt,
    onLoadStart: () => setState('loading'),
    onLoadEnd() {
      setState((current) => (current === 'failed' ? current : 'still'));
      if (uri) imagesLoadingManager.imageLoaded(uri);
    },
    onError() {
      crashReports.message(AnalyticsEventsEnum.noImageFound, { source });
      setState('failed');
    },
  };
}
