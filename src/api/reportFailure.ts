import { crashReports } from '@/device/crashReports';
import { rejectedToken } from './api';
import type { RequestError } from './httpClient';

/**
 * Reports a failed request. Leaves out requests that failed because the session has ended: that is no fault, and the
 * user is told anyway.
 */
export function reportFailure(message: string, error: unknown, extra: object = {}) {
  const { error_code } = Object((error as RequestError | null)?.response?.data) as { error_code?: number };
  if (error_code !== rejectedToken) crashReports.message(message, { error: String(error), ...extra });
}
