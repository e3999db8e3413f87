import { useRef, useState } from 'react';
import { type Turn, useLatest } from '@/api/latest';
import { strings } from '@/i18n/strings';

/** Resolves to the reason why it failed, or to nothing. */
type Work = (signal: AbortSignal) => Promise<string | undefined>;

/**
 * What the user sends off from a form: one attempt at a time, and a further press does nothing meanwhile. Its failure
 * shows in `<ErrorBox {...error} />`, each time anew. The signal tells when it is given up, or its screen has closed.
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
