import { useEffect, useMemo } from 'react';
import { credentials, currentUser, rememberUser } from '@/api/credentials';
import { reportFailure } from '@/api/reportFailure';
import { useExperiments } from '@/state/experiments';
import { sharedState, useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { type ExampleQuery, getExampleQueries, getSequenceStarters } from './engine/chatAPI';

type Offered = {
  /** Undefined until the backend has replied or failed. */
  queries?: readonly ExampleQuery[];
  sequenceStarters?: readonly unknown[];
  askedFor?: string;
};

/** The ready-made questions that the backend offers. */
const offered = sharedState<Offered>({});
const asked = storedState<string[]>('askedExampleQueries');

/** Lists show three questions. When fewer are left, all count as not asked again. */
const fewest = 3;

/** The key under which a question is stored as asked. For pairs it consists of both texts. */
const keyOf = (query: ExampleQuery) => (typeof query === 'string' ? query : query.join());

async function load() {
  if (!credentials.userId || offered.get().askedFor === credentials.userId) return;
  offered.set((now) => ({ ...now, askedFor: credentials.userId }));
  const isSameUser = rememberUser();
  async function ask(field: 'queries' | 'sequenceStarters', name: string, request: Promise<readonly unknown[]>) {
    const answer = await request.catch((error: unknown) => reportFailure(`Error getting ${name}`, error));
    if (!isSameUser()) return;
    if (answer) offered.set((now) => ({ ...now, [field]: answer }));
    // the next screen that offers questions asks again
    else offered.set((now) => ({ ...now, [field]: now[field] ?? [], askedFor: undefined }));
  }
  await Promise.all([
    ask('sequenceStarters', 'sequence starters', getSequenceStarters()),
    ask('queries', 'example queries', getExampleQueries()),
  ]);
}

export const forgetAskedQueries = () => asked.change(() => []);

/** Questions that the user can ask without typing. Pairs are offered only in their experiment. */
export function useExampleQueries() {
  const user = useShared(currentUser);
  const { queries, sequenceStarters = none } = useShared(offered);
  const askedKeys = useShared(asked);
  const { chatCompositePrompts } = useExperiments();
  const withPairs = chatCompositePrompts.value;
  useEffect(() => void load(), [user]);

  return useMemo(() => {
    const exampleQueries = (queries ?? []).filter((query) => typeof query === 'string');
    const compositeExampleQueries = (queries ?? []).filter((query) => typeof query !== 'string');
    const all = withPairs ? [...exampleQueries, ...compositeExampleQueries] : exampleQueries;
    const unasked = (keys: readonly string[]) => all.filter((query) => !keys.includes(keyOf(query)));
    return {
      areQueriesLoading: queries === undefined || askedKeys === undefined,
      exampleQueries,
      compositeExampleQueries,
      sequenceStarters,
      unusedExampleQueries: unasked(askedKeys ?? []),
      askExampleQuery: (query: ExampleQuery) =>
        void asked.change((now) => {
          const keys = [...new Set([...(now ?? []), keyOf(query)])];
          return unasked(keys).length < fewest ? [] : keys;
        }),
    };
  }, [queries, sequenceStarters, askedKeys, withPairs]);
}

const none: readonly unknown[] = [];
