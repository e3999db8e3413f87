import { rejectedToken } from '../api';
import { thisUser } from '../credentials';
import type { Change } from '../outbox';
import type { QueryResult } from '../storeQueries';
import { isJudged } from '../storeQueries/query';
import { mergeBodies } from './mergeBodies';

type Outcome<One> = {
  change: One;
  status: number;
  /** Whether the backend has taken or refused the change. */
  isOver: boolean;
  /** Null unless the backend has taken the change. An empty reply becomes a record without fields. */
  reply: unknown;
};

/**
 * Sends the changes as one request. If the backend refuses it or breaks, each change goes out by itself, as perhaps only
 * one is to blame.
 */
export async function requestAll<One extends Change>(
  changes: readonly One[],
  request: (change: Change) => Promise<QueryResult>,
): Promise<Outcome<One>[]> {
  const user = thisUser();
  const newest = changes.reduce(merge);
  const all = outcomeOf(newest, await request(newest));
  const hasFailed = all.status === broken || (all.isOver && all.reply === null);
  if (changes.length === 1 || !hasFailed)
    return changes.map((change) => ({ ...all, change, reply: change.method === newest.method ? all.reply : null }));

  const each: Outcome<One>[] = [];
  for (const change of changes) {
    const canSend = user.isHere() && each.at(-1)?.status !== 0; // on a dead line, each would take its whole time limit
    each.push(outcomeOf(change, canSend ? await request(change) : { status: 0 }));
  }
  // a change at which the backend breaks while it takes others would keep those from being saved for ever
  const isWorking = each.some(({ reply }) => reply !== null);
  return each.map((one) => ({ ...one, isOver: one.isOver || (isWorking && one.status === broken) }));
}

/** The status of a request that the backend can't process. It may be the request's fault or the backend's. */
const broken = 500;

function outcomeOf<One extends Change>(change: One, result: QueryResult): Outcome<One> {
  const { status, body } = result;
  const isOver = isJudged(result) && Object(body).error_code !== rejectedToken;
  const isGone = change.method === 'DELETE' && status === 404; // the reply to an earlier attempt was lost
  const isTaken = isOver && (status < 300 || isGone);
  return { change, status, isOver, reply: isTaken ? body || {} : null };
}

/** Makes one change of two for the same thing. */
export const merge = <One extends Change>(older: One, newer: One): One =>
  older.method === newer.method && newer.body && !newer.isWhole
    ? { ...newer, body: mergeBodies(older.body, newer.body) }
    : newer;
