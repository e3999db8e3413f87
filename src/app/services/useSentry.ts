import { useEffect } from 'react';
import { crashReports } from '@/device/crashReports';

export function useSentry() {
  useEffect(() => crashReports.start({ traceSampleRate: 1, maxBreadcrumbs: 150 }), []);
}
