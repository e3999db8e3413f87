import { type ComponentType, useEffect, useState } from 'react';
import { persistently } from '@/general/retries';

const loads: (() => Promise<unknown>)[] = [];

/** For code that the first screen does without: it loads as soon as the app can be used. */
export const afterStart = (load: () => Promise<unknown>) => void loads.push(load);
export const loadLateParts = () => Promise.allSettled(loads.map((load) => load()));

/**
 * What lies over the screens now and then. Its code loads after the start, or when it is first drawn, and nothing shows
 * until it is there.
 */
export function latePart<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => (loaded ??= await persistently(load));
  afterStart(preload);

  return function LatePart(props: Props) {
    const [Part, show] = useState(() => loaded);
    useEffect(() => {
      if (!Part)
        preload().then(
          (part) => show(() => part),
          () => {},
        ); // the screens go on without it
    }, [Part]);
    return Part ? <Part {...props} /> : null;
  };
}
