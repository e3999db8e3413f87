import { useEffect } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { api } from '@/api/api';
import { rememberUser } from '@/api/credentials';
import { type StyleFormulaQuiz, styleFormulaQuizPath } from '@/api/quizAPI';
import { createStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';

/** Stores on the phone that the style formula's quiz has a result, as the app invites only users without one. */
export function useNoteFinishedQuiz() {
  const { user_id } = useAccountContext();
  useEffect(() => {
    if (user_id) note().catch(() => {});
  }, [user_id]);
}

async function note() {
  const isSameUser = rememberUser();
  const finished = createStorage(AsyncStorageKeys.quizFinished);
  if (await finished.getItem()) return;
  const { data } = await api.get<StyleFormulaQuiz>(styleFormulaQuizPath);
  if (data.result && isSameUser()) await finished.setItem('true');
}
