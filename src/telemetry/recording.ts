import { useEffect } from 'react';
import { sessionRecording } from '@/device/sessionRecording';
import { getRemoteString, SMARTLOOK_TURNED_OFF } from '@/state/experiments';
import { createStorage } from '@/state/keyValue';

import { setAnalyticsUserProperty } from './analytics';
import { KivAmplitudeAnalyticsPropertiesEnum as properties } from './userProperties';

/** Starts recording the session, unless the remote configuration keeps it off. */
export function useInitSmartLook() {
  useEffect(() => void startRecording(), []);
}

async function startRecording() {
  try {
    const { value } = JSON.parse(await getRemoteString(SMARTLOOK_TURNED_OFF));
    if (value === 'baseline') sessionRecording.start();
  } catch {
    // no readable value: nothing is recorded
  }
}

/** Returns a function that counts this launch. */
export const useCountSessionStart = () => countLaunch;

async function countLaunch() {
  const counter = createStorage('sessionsCounter');
  try {
    const count = Number((await counter.getItem()) ?? 0) + 1;
    if (Number.isNaN(count)) return;
    await setAnalyticsUserProperty(properties.sessions_cnt, count);
    await counter.setItem(String(count));
  } catch {
    // this launch stays uncounted
  }
}
