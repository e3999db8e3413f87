import { useState } from 'react';
import { Video, type VideoProps } from '@/device/video';
import { useDelayed } from '@/general/timers';

const mostRetries = 5;

/** A film that is loaded again after a failure, up to five times. Meanwhile its poster shows. */
export function RetriedVideo(props: Omit<VideoProps, 'onError'>) {
  const [failures, setFailures] = useState(0);
  const retry = useDelayed(() => setFailures(failures + 1), 1000);
  return <Video key={failures} {...props} onError={() => failures < mostRetries && retry()} />;
}
