import { sendReports } from './reports';

/** Loads the page anew. */
export function restartApp() {
  void sendReports();
  location.reload();
}

/** A link that has been followed leaves the address: nobody needs to know. */
export const isRestarted = async () => false;
