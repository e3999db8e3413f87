import { sendReports } from './reports';

/** Reloads the page. */
export function restartApp() {
  void sendReports();
  location.reload();
}

/** Needed on phones only: a browser removes a link that was followed from its address. */
export const isRestarted = async () => false;
