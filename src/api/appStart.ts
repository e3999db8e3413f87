import { useEffect, useState } from 'react';
import { withTimeLimit } from '@/general/retries';
import { checkHasHoursPassed, getToday } from '@/general/time';
import { afterwards } from '@/general/timers';
import { type AppStartReply, subscribeToAppStartResponse, updateAppStartResponse } from '@/state/events';
import { createStorage, storeData } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { anyone, api } from './api';
import { credentials } from './credentials';
import { latest } from './latest';

/** Milliseconds after a reply in which no further call is sent. */
const restMs = 1000;
/** Milliseconds that the first screen waits for the call at launch. On a dead line it would take 24 seconds to fail. */
const patienceMs = 5000;

/** The call that is on its way or was just answered. A call for the previous user doesn't hold back the next user's. */
let last: { token: string | undefined } | undefined;
const isBusy = () => last !== undefined && last.token === credentials.accessToken;
const calls = latest();
const lastCall = createStorage(AsyncStorageKeys.appStartCall);

/**
 * Tells the backend that the app is in use, at most once an hour unless `force` is set. Resolves to undefined if no
 * call was sent or if it failed. Components that show the reply read it with `useAppStartResponse`.
 */
async function postAppStart(force = false): Promise<AppStartReply | undefined> {
  try {
    const time = await lastCall.getItem();
    if (!force && time && (isBusy() || !checkHasHoursPassed(time, 1))) return undefined;
    await lastCall.setItem(getToday());
    return await send();
  } catch {
    await lastCall.removeItem().catch(() => {});
    return undefined;
  }
}

export const useAppStartCall = () => postAppStart;

let launchCall: Promise<unknown> | undefined;
let isLaunchAnswered = false;
/**
 * Sends the call at launch before anything renders, as the first screen waits for it. Resolves when it has been
 * answered or has failed.
 */
export function callAppStartEarly() {
  launchCall = withTimeLimit(send(), patienceMs).catch(() => {});
  return launchCall.then(() => {
    isLaunchAnswered = true;
  });
}

/**
 * Sends the call at launch and for each further `token`. `appStartReady` becomes true when the first call has ended,
 * even if it failed.
 */
export function useAppStartCalled(token: string | undefined) {
  const [appStartReady, setAppStartReady] = useState(isLaunchAnswered);
  useEffect(() => {
    const getReady = () => setAppStartReady(true);
    (launchCall ?? withTimeLimit(send(), patienceMs)).then(getReady, getReady);
    launchCall = undefined;
  }, [token]);
  return { appStartReady };
}

/** Returns the newest reply since the component first rendered. */
export function useAppStartResponse() {
  const [response, setResponse] = useState<AppStartReply>();
  useEffect(() => {
    const subscription = subscribeToAppStartResponse(setResponse);
    return subscription.unsubscribe;
  }, []);
  return response;
}

async function send(): Promise<AppStartReply | undefined> {
  if (isBusy()) return undefined;
  const own = (last = { token: credentials.accessToken });
  const turn = calls.start();
  const rest = () => {
    if (last === own) last = undefined;
  };
  try {
    const reply: AppStartReply = await api.post('/app_start', { local_timestamp: localTimestamp() }, { user: anyone });
    afterwards(rest, restMs);
    if (!turn.isCurrent()) return undefined; // the reply is for the previous user
    updateAppStartResponse(reply);
    const looksTime = reply.data?.result?.personal_looks?.last_look_time_created;
    if (looksTime) void storeData(AsyncStorageKeys.looksGeneratedDate, JSON.stringify(looksTime));
    return reply;
  } catch (error) {
    rest();
    throw error;
  }
}

/** Returns the local time, such as "03.02.2026, 07:05:09". */
function localTimestamp() {
  const now = new Date();
  const two = (part: number) => String(part).padStart(2, '0');
  const date = [two(now.getDate()), two(now.getMonth() + 1), now.getFullYear()].join('.');
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()].map(two).join(':');
  return `${date}, ${time}`;
}
