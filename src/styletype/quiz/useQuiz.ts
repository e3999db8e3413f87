import { useEffect, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import type { Answers } from './answers';
import { startQuiz } from './startQuiz';

/** The style-type quiz of an open screen. It is `loading` until the answers of an earlier visit are there. */
export function useQuiz(archetypeIdOverride?: number) {
  const { gender } = useAccountContext();
  const [selected, setSelected] = useState<Answers>([]);
  const [loading, setLoading] = useState(true);
  const [quiz] = useState(() => startQuiz({ gender, archetypeIdOverride, onChange: setSelected }));
  useEffect(() => void quiz.restore().then(() => setLoading(false)), [quiz]);
  return { ...quiz, selected, loading };
}
