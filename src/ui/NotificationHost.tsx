import type { ReactNode } from 'react';
import { useIsUncovered } from './inFront';
import { BannerStack } from './notifications/BannerStack';
import { showNotification } from './notifications/banners';

const operations = { showNotification };
export const useNotification = () => operations;

/** Shows the banners over its children. While a sheet is open, the sheet shows them instead. */
export function NotificationHost({ children }: { children: ReactNode }) {
  const isUncovered = useIsUncovered();
  return (
    <>
      {children}
      {isUncovered && <BannerStack />}
    </>
  );
}
