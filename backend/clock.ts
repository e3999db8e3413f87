/** The server's time. Tests move it, and every wait of ours goes by it. */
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
    /** The moment at which something that takes so long is done. Records keep it, and so outlive a restart. */
    after: (ms: number) => now() + ms * waits,
    /** Resolves once that moment has come. */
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
    /** How long our waits take, as a factor: 0 = no time at all. Counts for what begins from now on. */
    setWaits(factor: number) {
      waits = factor;
    },
    /** Ends all waits at once: later they would take what the next test has staged. */
    reset() {
      [...waiting].forEach((check) => check(true));
      offset = 0;
      waits = 1;
    },
  };
}

export type Clock = ReturnType<typeof createClock>;
