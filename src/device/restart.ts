import { reloadAppAsync } from 'expo';
import { retrieveData, storeData } from '@/state/keyValue';
import { sendReports } from './reports';

const mark = 'isRestarted';

/** Loads the app again, as after an update. */
export function restartApp() {
  void sendReports();
  void storeData(mark, 'true').then(() => reloadAppAsync());
}

/** Whether `restartApp` began this run. Resolves to true only once. */
export async function isRestarted(): Promise<boolean> {
  const isMarked = (await retrieveData(mark)) === 'true';
  if (isMarked) await storeData(mark, 'false');
  return isMarked;
}
