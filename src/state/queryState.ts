import type { QueryEntities, QueryError } from '@/api/storeQueries';
import type { RootState } from './store/rootState';

export type QueryAction =
  | { type: 'querySent'; key: string; time: number }
  | { type: 'queryAnswered'; key: string; status: number; entities: QueryEntities }
  | { type: 'queryFailed'; key: string; error: QueryError }
  /** The account has changed since the request was sent. */
  | { type: 'queryOutdated'; key: string };
type ActionOf<Type> = Extract<QueryAction, { type: Type }>;

/** What happens to a request, told to the store. */
export const queryChanges: {
  [Type in QueryAction['type']]: (state: RootState, action: ActionOf<Type>) => Partial<RootState>;
} = {
  querySent: ({ queryRecords, queryErrors }, { key, time }) => ({
    queryRecords: { ...queryRecords, [key]: { isPending: true, sentAt: time } },
    queryErrors: without(queryErrors, key),
  }),
  queryAnswered: ({ queryRecords, queryEntities }, { key, status, entities }) => ({
    queryRecords: { ...queryRecords, [key]: { ...queryRecords[key], isPending: false, status } },
    queryEntities: { ...queryEntities, ...entities },
  }),
  queryFailed: ({ queryRecords, queryErrors }, { key, error }) => ({
    queryRecords: { ...queryRecords, [key]: { ...queryRecords[key], isPending: false, status: error.status } },
    queryErrors: { ...queryErrors, [key]: error },
  }),
  queryOutdated: ({ queryRecords }, { key }) => ({ queryRecords: without(queryRecords, key) }),
};

function without<Entry>(entries: Record<string, Entry>, key: string): Record<string, Entry> {
  const { [key]: _gone, ...others } = entries;
  return others;
}
