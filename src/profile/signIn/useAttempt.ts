import { useRef, useState } from 'react';
import { type Turn, useLatest } from '@/api/latest';
import { strings } from '@/i18n/strings';

/** Resolves to the reason for a failure, or to undefined after a success. */
type Work = (signal: AbortSignal) => Promise<string | undefined>;

/**
 * Runs what the user submits in a form, one attempt at a time: further presses are ignored meanwhile. A failure shows
 * in `<ErrorBox {...error} />`, also if it is the same as before. The signal aborts when the attempt is given up or its
 * screen closes.
 */
export function useAttempt() {
  const [isBusy, setIsBusy] = useState(false);
  const [error, setError] = useState({ errorText: '', random: 0 });
  const running = useRef<Turn>(undefined);
  const latest = useLatest();

  async function attempt(work: Work) {
    if (running.current) return;
    const turn = latest.start();
    running.current = turn;
    setIsBusy(true);
    setError(({ random }) => ({ errorText: '', random }));
    const failure = await work(turn.signal).catch(() => strings.generalError);
    if (running.current !== turn) return;
    running.current = undefined;
    setIsBusy(false);
    if (failure) setError(({ random }) => ({ errorText: failure, random: random + 1 }));
  }

  function giveUp() {
    latest.drop();
    running.current = undefined;
    setIsBusy(false);
  }
  return { attempt, giveUp, isBusy, error };
}
