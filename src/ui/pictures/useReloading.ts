import { useLayoutEffect, useRef, useState } from 'react';
import { crashReports } from '@/device/crashReports';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { imagesLoadingManager } from '../imagesLoadingManager';

const reloadMs = 1000;
const longestMs = 60_000;

/**
 * Returns load handlers for a remote picture, and the number of the current attempt. When the number changes, render a
 * new view, which loads from the start. It changes a second after a failure, and when nothing more of the picture has
 * come for too long. Each slow load gets twice the time of the one before, so that pictures arrive over slow lines,
 * too. A load that succeeds causes no new render.
 */
export function useReloading(source: { uri?: string }) {
  const { uri } = source;
  const [attempt, setAttempt] = useState(0);
  const load = useRef({
    hasFailed: false,
    slowLoads: 0,
    timer: undefined as ReturnType<typeof setTimeout> | undefined,
  });

  function reloadAfter(ms: number, isSlow: boolean) {
    const { current } = load;
    clearTimeout(current.timer);
    current.hasFailed = !isSlow;
    current.timer = setTimeout(() => {
      if (isSlow) current.slowLoads++;
      setAttempt((last) => last + 1);
      if (uri) imagesLoadingManager.setImageLoading(uri);
    }, ms);
  }
  const waitForMore = () => reloadAfter(Math.min(reloadMs * 2 ** load.current.slowLoads, longestMs), true);

  // must run before the next picture starts to load, which has a time of its own
  useLayoutEffect(() => {
    const { current } = load;
    return () => {
      clearTimeout(current.timer);
      current.slowLoads = 0;
      if (uri) imagesLoadingManager.imageLoaded(uri);
    };
  }, [uri]);

  return {
    attempt,
    onLoadStart: waitForMore,
    /** Called on phones for each part that arrives. A new view would throw away what has come. */
    onProgress() {
      if (load.current.timer && !load.current.hasFailed) waitForMore();
    },
    onLoadEnd() {
      const { current } = load;
      if (!current.hasFailed) {
        clearTimeout(current.timer);
        current.timer = undefined;
      }
      if (uri) imagesLoadingManager.imageLoaded(uri);
    },
    onError() {
      crashReports.message(AnalyticsEventsEnum.noImageFound, { source });
      reloadAfter(reloadMs, false);
    },
  };
}
