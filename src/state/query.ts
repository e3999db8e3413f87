import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import type { Account, Picture } from '@/api/account';
import type { ColortypeTask } from '@/api/tasksAPI';
import { ask, askPatiently, isOk } from './query/ask';
import type { QueryAction } from './query/changes';
import { queryKey } from './query/key';
import type { RootState } from './store/rootState';

/** One request to the backend whose reply belongs into the store. */
export type QueryConfig<Body = unknown> = {
  url: string;
  body?: object | string;
  options?: {
    method?: 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';
    headers?: Record<string, string | undefined>;
    signal?: AbortSignal;
  };
  /** Turns the reply into values by entity; without it, its fields of those names count. */
  transform?: (body: Body) => Partial<QueryEntities>;
  /** The entities that the reply changes: each becomes what its operation makes of the stored and the new value. */
  update?: {
    [Name in keyof QueryEntities]?: (stored: QueryEntities[Name], fresh: QueryEntities[Name]) => QueryEntities[Name];
  };
  /** Lets a read go out again in the same run. */
  force?: boolean;
};

/** `status` is 0 when no answer came, or when the read had been sent before. */
export type QueryResult<Body = unknown> = { status: number; body?: Body };

export type Profile = Account & { ephemeral_token?: string };

export type QueryEntities = {
  /** The newest sign-in: its user may be anonymous. */
  authInformation?: { access_token?: string; user_id?: string; user?: Profile };
  account?: Profile;
  avatar?: Picture | null;
  /** By task id. */
  tasks?: Record<string, ColortypeTask>;
  accuracy?: unknown;
  mlCategories?: unknown;
};

export type QueryRecord = { isPending: boolean; sentAt: number; status?: number };
export type QueryError = { url: string; status: number; responseBody?: unknown };

type Run<Body> = ThunkAction<Promise<QueryResult<Body>>, RootState, unknown, UnknownAction>;

/** Reads from the backend: once in a run unless the config has `force`. The result tells of a failure, it never throws. */
export const readQuery = <Body>(config: QueryConfig<Body>): Run<Body> => run(config, true);

/** Changes something at the backend: always sent. The result tells of a failure, it never throws. */
export const writeQuery = <Body>(config: QueryConfig<Body>): Run<Body> => run(config, false);

function run<Body>(config: QueryConfig<Body>, isRead: boolean): Run<Body> {
  return async (dispatch, getState) => {
    const tell = (action: QueryAction) => dispatch(action);
    const key = queryKey(config);
    if (isRead && !config.force && getState().queryRecords[key]) return { status: 0 };

    const user = userOf(getState());
    tell({ type: 'querySent', key, time: Date.now() });
    const result = await (isRead ? askPatiently(config) : ask(config));

    if (user && user !== userOf(getState())) {
      tell({ type: 'queryOutdated', key }); // the reply belongs to the account before
      return result;
    }
    const entities = isOk(result) ? entitiesOf(config, result.body, getState().queryEntities) : null;
    if (entities) tell({ type: 'queryAnswered', key, status: result.status, entities });
    else
      tell({ type: 'queryFailed', key, error: { url: config.url, status: result.status, responseBody: result.body } });
    return result;
  };
}

const userOf = ({ queryEntities }: RootState) => queryEntities.authInformation?.user_id;

/** What the reply makes of the entities; null when it isn't what the config expects. */
function entitiesOf<Body>(
  { transform, update = {} }: QueryConfig<Body>,
  body: Body | undefined,
  stored: QueryEntities,
) {
  try {
    const fresh: QueryEntities = (transform ? transform(body as Body) : body) ?? {};
    const updates = Object.entries(update) as [keyof QueryEntities, (stored: unknown, fresh: unknown) => unknown][];
    return Object.fromEntries(updates.map(([name, change]) => [name, change(stored[name], fresh[name])]));
  } catch {
    return null;
  }
}
