/** The server's time. Tests can move it, and all of the server's waits follow it. */
export function createClock() {
  let offset = 0;
  let waits = 1;
  const waiting = new Set<(isOver?: boolean) => void>();
  const now = () => Date.now() + offset;
  const wakeAll = () => [...waiting].forEach((check) => check());

  return {
    /** Milliseconds, as Date.now(). */
    now,
    /** Unix seconds: the form of all times in replies. */
    seconds: () => Math.floor(now() / 1000),
    /** The time at which work that takes `ms` is done. Records store this time, so the work survives a restart. */
    after: (ms: number) => now() + ms * waits,
    /** Resolves when the clock has reached that time. */
    until: (moment: number) =>
      new Promise<void>((resolve) => {
        const check = (isOver = now() >= moment) => {
          clearTimeout(timer);
          if (isOver) {
            waiting.delete(check);
            resolve();
          } else timer = setTimeout(check, Math.min(moment - now(), 60_000)).unref();
        };
        let timer: NodeJS.Timeout | undefined;
        waiting.add(check);
        check();
      }),
    advance(ms: number) {
      offset += ms;
      wakeAll();
    },
    /** Makes the server's waits longer or shorter by a factor; 0 = no wait. Only for waits that begin afterwards. */
    setWaits(factor: number) {
      waits = factor;
    },
    /** Ends all waits at once. Requests that went on waiting would use up what the next test has staged. */
    reset() {
      [...waiting].forEach((check) => check(true));
      offset = 0;
      waits = 1;
    },
  };
}

export type Clock = ReturnType<typeof createClock>;
