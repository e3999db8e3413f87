import { useEffect } from 'react';
import { useNetworkProviderContext } from '@/api/NetworkProvider';
import { checkPermission } from '@/device/permissions';
import { isAndroid } from '@/device/platform';
import { clearBadge } from '@/device/push';

/** Clears the number on the app's icon whenever the user comes back to the app. Android does that by itself. */
export function useClearNotificationsBadgeCounter() {
  const { isRecentlyWentFromBackground } = useNetworkProviderContext();
  useEffect(() => {
    if (isRecentlyWentFromBackground && !isAndroid) clear().catch(() => {});
  }, [isRecentlyWentFromBackground]);
}

async function clear() {
  const status = await checkPermission('notifications');
  if (status === 'granted' || status === 'blocked' || status === 'limited') clearBadge();
}
