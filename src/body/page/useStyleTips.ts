import { useEffect, useEffectEvent, useRef } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useFigureProblems } from '@/api/useFigureProblems';
import { useDelayed } from '@/general/timers';

/** The number of measurements with which the backend has nothing left to calculate. */
const allMeasurements = 10;

/**
 * The problems of the user's figure, for which there are articles. Empty while they aren't loaded. They are loaded
 * again when the figure changes, and once more after two seconds, because the backend takes a moment to calculate
 * missing measurements.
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
