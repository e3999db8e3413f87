import { type ComponentType, useEffect, useState } from 'react';
import { sleep } from '@/general/retries';

type Late = { preload: () => Promise<unknown> };
const wantedSoon: Late[] = [];

/** For what the first screen doesn't need: loads the part as soon as the start is over, before anybody asks for it. */
export function afterStart<Part extends Late>(part: Part): Part {
  wantedSoon.push(part);
  return part;
}
export const loadLateParts = () => Promise.allSettled(wantedSoon.map(({ preload }) => preload()));

/**
 * Code that loads with `preload`, or when a component first needs it. If it can't be fetched, the component keeps
 * trying, and `isMissing` is true meanwhile.
 */
export function lateCode<Code>(load: () => Promise<Code>) {
  let code: Code | undefined;
  const preload = async () => (code ??= await load());

  function useCode(isWanted = true) {
    const [state, setState] = useState({ code, isMissing: false });
    const isDue = isWanted && !state.code;
    useEffect(() => {
      if (!isDue) return;
      let isOpen = true;
      async function ask(tries: number) {
        try {
          setState({ code: await preload(), isMissing: false });
        } catch (error) {
          if (!isUnfetched(error)) return setState(() => raise(error));
          if (tries === 3) setState({ code, isMissing: true });
          await sleep(1000);
          if (isOpen) void ask(tries + 1);
        }
      }
      void ask(1);
      return () => void (isOpen = false);
    }, [isDue]);
    return state;
  }
  return { preload, useCode };
}

/** Expo's name for the error of a file that couldn't be fetched. Every other error is a fault in the code itself. */
const isUnfetched = (error: unknown) => (error as Error).name === 'AsyncRequireError';
function raise(error: unknown): never {
  throw error;
}

export interface StandInProps {
  /** True while the code can't be fetched. The app keeps trying. */
  isMissing: boolean;
}

/**
 * A component whose code loads later. Until then `StandIn` shows, or nothing. It does without Suspense, as React keeps
 * a fallback on the screen for at least 300 ms.
 */
export function latePart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  StandIn?: ComponentType<StandInProps> | ComponentType,
) {
  const { preload, useCode } = lateCode(load);
  function LatePart(props: Props) {
    const { code: Part, isMissing } = useCode();
    if (Part) return <Part {...props} />;
    return StandIn ? <StandIn isMissing={isMissing} /> : null;
  }
  return Object.assign(LatePart, { preload });
}
