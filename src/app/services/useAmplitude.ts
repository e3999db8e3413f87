import { useEffect } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { productAnalytics } from '@/device/productAnalytics';
import { initUser } from '@/state/store';

/** Starts product analytics with the last run's user, and reports every new user to it. */
export function useAmplitude() {
  const { user_id } = useAccountContext();
  useEffect(() => productAnalytics.start(initUser.user_id || undefined), []);
  useEffect(() => {
    // after a sign-out the last user stays until the next account has its id
    if (user_id && user_id !== productAnalytics.userId()) productAnalytics.setUserId(user_id);
  }, [user_id]);
}
