import type { ReactNode } from 'react';
import { useIsUncovered } from './inFront';
import { BannerStack } from './notifications/BannerStack';
import { showNotification } from './notifications/banners';

const operations = { showNotification };
export const useNotification = () => operations;

/** Draws the banners over its children, unless a sheet does. */
export function NotificationHost({ children }: { children: ReactNode }) {
  const isUncovered = useIsUncovered();
  return (
    <>
      {children}
      {isUncovered && <BannerStack />}
    </>
  );
}
