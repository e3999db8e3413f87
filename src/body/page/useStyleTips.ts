import { useEffect, useEffectEvent, useRef } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useFigureProblems } from '@/api/useFigureProblems';
import { useDelayed } from '@/general/timers';

/** With so many measurements the backend has nothing left to work out. */
const allMeasurements = 10;

/**
 * What the user's figure asks for; nothing while that isn't known. It is asked again whenever the figure changes, and
 * a second time a little later: the backend takes its time over a figure that is measured in part.
 */
export function useStyleTips() {
  const { body_measurements, figure_type_id } = useAccountContext();
  const { data, error, fetchData } = useFigureProblems();
  const tips = error ? [] : data.figure_problems;
  const fetchSoon = useDelayed(fetchData, 500);
  const fetchAgain = useDelayed(fetchData, 2000);
  const known = useRef('');

  const refresh = useEffectEvent(() => {
    const figure = JSON.stringify([figure_type_id, body_measurements]);
    if (figure === known.current && tips.length > 0) return;
    known.current = figure;
    if (Object.keys(body_measurements).length === allMeasurements) return void fetchData();
    fetchSoon();
    fetchAgain();
  });
  useEffect(() => refresh(), [body_measurements, figure_type_id]);

  return tips;
}
