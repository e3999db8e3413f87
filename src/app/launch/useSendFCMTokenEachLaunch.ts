import { useEffect } from 'react';
import { appAnalytics } from '@/device/appAnalytics';
import { pushToken } from '@/device/push';
import { setFCMToken } from '@/state/actions';
import { useAppDispatch } from '@/state/hooks';

/** Reads the push token and stores it; from the store it goes to the backend. */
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

/** App analytics takes a hundred characters a value. */
async function sendPushTokenForNGrow(token: string) {
  await appAnalytics.event('push_token', { push_token_0: token.slice(0, 100), push_token_1: token.slice(100) });
}
