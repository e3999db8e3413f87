import { sendReports } from './reports';

/** Loads the page anew. */
export function restartApp() {
  void sendReports();
  location.reload();
}
