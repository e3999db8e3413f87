import type { Picture, Profile } from '@/api/account';
import type { ArcheType, ClothingCategory, ClothingSubcategory, Partner } from '@/api/handbooks';
import type { ColortypeTask } from '@/api/tasksAPI';
import type { RootState } from './store/rootState';

/** What the store keeps of the backend's replies. */
export type QueryEntities = {
  /** The reply to the newest sign-in. Its user may be anonymous. */
  authInformation?: { access_token?: string; user_id?: string; user?: Profile };
  account?: Profile;
  avatar?: Picture | null;
  /** By task id. */
  tasks?: Record<string, ColortypeTask>;
  /** How much more complete the profile is after finishing a service, by service. */
  accuracy?: Record<string, { value: number }>;
  mlCategories?: unknown;
  archeTypes?: ArcheType[];
  clothingCategories?: ClothingCategory[];
  /** The visible subcategories, by clothing category. */
  clothingSubcategories?: Record<string, { subcategories: ClothingSubcategory[] }>;
  /** By id. */
  partners?: Record<string, Partner>;
};

export type QueryRecord = { isPending: boolean; sentAt: number; status?: number };
export type QueryError = { url: string; status: number; responseBody?: unknown };

export type QueryAction =
  | { type: 'querySent'; key: string; time: number }
  | { type: 'queryAnswered'; key: string; status: number; entities: QueryEntities }
  | { type: 'queryFailed'; key: string; error: QueryError }
  /** The account has changed since the request was sent. */
  | { type: 'queryOutdated'; key: string };
type ActionOf<Type> = Extract<QueryAction, { type: Type }>;

/** What each step of a request changes in the state. */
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
