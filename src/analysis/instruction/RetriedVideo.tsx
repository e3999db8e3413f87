import { useState } from 'react';
import { Video, type VideoProps } from '@/device/video';
import { useDelayed } from '@/general/timers';

const mostRetries = 5;

/** A film that is fetched again when it didn't come. Its poster stands in for it. */
export function RetriedVideo(props: Omit<VideoProps, 'onError'>) {
  const [failures, setFailures] = useState(0);
  const retry = useDelayed(() => setFailures(failures + 1), 1000);
  return <Video key={failures} {...props} onError={() => failures < mostRetries && retry()} />;
}
