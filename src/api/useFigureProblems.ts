import { useCallback, useState } from 'react';
import { useLatest } from './latest';
import { type FigureProblems, getFigureProblems } from './profileAPI';

/** Returns the problems of the user's figure, once `fetchData` has loaded them. After a failure the last ones stay. */
export function useFigureProblems() {
  const [data, setData] = useState<FigureProblems>({ figure_problems: [], figure_type: null });
  const [error, setError] = useState('');
  const requests = useLatest();

  const fetchData = useCallback(async (): Promise<void> => {
    const turn = requests.start();
    const reply = await getFigureProblems(turn.signal);
    if (!turn.isCurrent()) return;
    setError(reply ? '' : 'Something went wrong');
    if (reply) setData(reply);
  }, [requests]);

  return { data, error, fetchData };
}
