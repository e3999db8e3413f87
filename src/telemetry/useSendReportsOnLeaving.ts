import { sendReports } from '@/device/reports';
import { useAppState } from '@/general/activity';

/** Sends all waiting reports when the user leaves the app, as the phone may end an app in the background. */
export const useSendReportsOnLeaving = () => useAppState((state) => state === 'background' && void sendReports());
