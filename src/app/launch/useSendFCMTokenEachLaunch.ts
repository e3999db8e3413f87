import { useEffect } from 'react';
import { appAnalytics } from '@/device/appAnalytics';
import { pushToken } from '@/device/push';
import { setFCMToken } from '@/state/actions';
import { useAppDispatch } from '@/state/hooks';

/** Reads the push token and puts it into the store, from which it is sent to the backend. */
export function useSendFCMTokenEachLaunch() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    async function send() {
      const token = await pushToken();
      if (!token) return;
      void sendPushTokenForNGrow(token).catch(() => {});
      dispatch(setFCMToken(token));
    }
    send().catch(() => {});
  }, [dispatch]);
}

/** Sends the token in two parts, as app analytics takes at most a hundred characters per value. */
async function sendPushTokenForNGrow(token: string) {
  await appAnalytics.event('push_token', { push_token_0: token.slice(0, 100), push_token_1: token.slice(100) });
}
