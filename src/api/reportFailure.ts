import { crashReports } from '@/device/crashReports';
import { rejectedToken } from './api';
import type { RequestError } from './httpClient';

/** Reports a request that failed. One that the end of a session refused is no fault: the user hears of that anyway. */
export function reportFailure(message: string, error: unknown, extra: object = {}) {
  const { error_code } = Object((error as RequestError | null)?.response?.data) as { error_code?: number };
  if (error_code !== rejectedToken) crashReports.message(message, { error: String(error), ...extra });
}
