import type { UnknownAction } from 'redux';
import type { ThunkAction } from 'redux-thunk';
import type { QueryAction, QueryEntities } from '@/state/queryState';
import type { RootState } from '@/state/store';
import type { User } from './api';
import { ask, askPatiently, isOk } from './storeQueries/ask';
import { queryKey } from './storeQueries/key';
import { profileQueries } from './storeQueries/profileQueries';
import { signInQueries } from './storeQueries/signInQueries';
import { taskQueries } from './storeQueries/taskQueries';

/**
 * Requests whose replies are kept in the store:
 *
 *     const { status, body } = await dispatch(writeQuery(Queries.restorePassword({ email }), anyone));
 */
export const Queries = { ...signInQueries, ...profileQueries, ...taskQueries };

/** A request to the backend whose reply is kept in the store. */
export type QueryConfig<Body = unknown> = {
  url: string;
  body?: object | string;
  options?: {
    method?: 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';
    headers?: Record<string, string | undefined>;
    signal?: AbortSignal;
  };
  /** Returns what the reply changes in the store: the new value of each entity that it names. */
  entities?: (body: Body, stored: QueryEntities) => QueryEntities;
  /** Milliseconds for the reply, in place of `DEFAULT_TIMEOUT`. */
  timeout?: number;
  /** Sends a read again even if it was already sent in this run. */
  force?: boolean;
  /** Marks a sign-in: its reply counts even if the account has changed since it was sent. */
  signsIn?: boolean;
};

/** `status` is 0 if no answer came, or if the read had already been sent. */
export type QueryResult<Body = unknown> = { status: number; body?: Body };

type Run<Body> = ThunkAction<Promise<QueryResult<Body>>, RootState, unknown, UnknownAction>;

/**
 * Reads from the backend, only once per run unless the config has `force`. Never rejects; the result tells of a
 * failure.
 */
export const readQuery = <Body>(config: QueryConfig<Body>): Run<Body> => run(config);

/**
 * Changes something at the backend for this user. Sent at every call, unless the user has gone. Never rejects; the
 * result tells of a failure.
 */
export const writeQuery = <Body>(config: QueryConfig<Body>, user: User): Run<Body> => run(config, user);

function run<Body>(config: QueryConfig<Body>, writer?: User): Run<Body> {
  return async (dispatch, getState) => {
    if (writer?.isHere() === false) return { status: 0 };
    const isRead = !writer;
    const tell = (action: QueryAction) => dispatch(action);
    const key = queryKey(config);
    if (isRead && !config.force && getState().queryRecords[key]) return { status: 0 };

    const user = userOf(getState());
    tell({ type: 'querySent', key, time: Date.now() });
    const result = await (isRead ? askPatiently(config) : ask(config));

    if (user && user !== userOf(getState()) && !config.signsIn) {
      tell({ type: 'queryOutdated', key }); // the reply belongs to the previous account
      return result;
    }
    const entities = isOk(result) ? entitiesOf(config, result.body, getState().queryEntities) : null;
    if (entities) {
      tell({ type: 'queryAnswered', key, status: result.status, entities });
      return result;
    }
    // a success with another content than expected counts as no answer
    const failure = isOk(result) ? { status: 0 } : result;
    tell({ type: 'queryFailed', key, error: { url: config.url, status: failure.status, responseBody: failure.body } });
    return failure;
  };
}

const userOf = ({ queryEntities, authInformation }: RootState) =>
  queryEntities.authInformation?.user_id ?? authInformation.userId;

/** Returns what the reply changes in the store, or null if the reply isn't what the config expects. */
function entitiesOf<Body>({ entities }: QueryConfig<Body>, body: Body | undefined, stored: QueryEntities) {
  try {
    return entities?.(body as Body, stored) ?? {};
  } catch {
    return null;
  }
}
