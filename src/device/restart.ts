import { reloadAppAsync } from 'expo';
import { sendReports } from './reports';

/** Loads the app anew, as after an update. */
export function restartApp() {
  void sendReports();
  void reloadAppAsync();
}
