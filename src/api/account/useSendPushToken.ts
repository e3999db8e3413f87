import { useEffect } from 'react';
import { useAppSelector } from '@/state/hooks';
import { thisUser } from '../credentials';
import { profilePatchFCMToken } from '../profileAPI';

/** Tells the server where push messages reach the user: once per token, and again for each new user. */
export function useSendPushToken() {
  const token = useAppSelector(({ FCMToken }) => FCMToken);
  const userId = useAppSelector(({ authInformation }) => authInformation.token && authInformation.userId);
  useEffect(() => {
    if (userId && token && token !== 'NO_TOKEN_PROVIDED') void profilePatchFCMToken({ fcm_token: token }, thisUser());
  }, [token, userId]);
}
