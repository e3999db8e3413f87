import { sendReports } from '@/device/reports';
import { useAppState } from '@/general/activity';

/** Sends the reports that still wait for a quiet moment when the user leaves: an app in the background may be closed. */
export const useSendReportsOnLeaving = () => useAppState((state) => state === 'background' && void sendReports());
