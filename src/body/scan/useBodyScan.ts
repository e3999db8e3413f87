import { useEffect, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { anyone } from '@/api/api';
import { thisUser } from '@/api/credentials';
import { postArbitraryData } from '@/api/feedbackAPI';
import { useLatest } from '@/api/latest';
import { uploadPhoto } from '@/api/uploadPhoto';
import { useSaveProfile } from '@/api/useSaveProfile';
import { keepAwake } from '@/device/keepAwake';
import { convertImageToBase64 } from '@/device/photo';
import { resizePhoto } from '@/device/resizePhoto';
import { sleep } from '@/general/retries';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsPropertiesEnum } from '@/telemetry/userProperties';
import type { BodyPhotos } from '../screens';
import { measurementsOf, type Person } from './person';
import { createPersonWithPhotos, type ScanResult, waitForPerson } from './service';

const connectionFailed = 'Connection failed, please check your Internet connection and try again';

/** A whole number from `min` to `max`. */
const between = (min: number, max: number) => min + Math.floor(Math.random() * (max - min + 1));

/**
 * Has the body measured from two photos, and saves the result. Then it opens the list of measurements, or the screen
 * that explains the failure. Only if the profile couldn't be saved, it stays and offers another try.
 */
export function useBodyScan({ frontPhoto, sidePhoto, weight, isSelfie }: BodyPhotos) {
  const { height } = useAccountContext();
  const { replace } = useTypedNavigation();
  const saveProfile = useSaveProfile();
  const runs = useLatest();
  const [stops] = useState(() => ({ sent: between(17, 27), taken: between(70, 90) }));
  const [progress, setProgress] = useState(0);
  const [unsaved, setUnsaved] = useState<Person>();
  const mode = { is_by_myself_mode: isSelfie };

  /** Throws if the photos don't reach the service. */
  async function measure([front, side]: string[], signal: AbortSignal): Promise<ScanResult> {
    const front_image = await convertImageToBase64(front);
    const side_image = await convertImageToBase64(side);
    setProgress(stops.sent);
    const person = { gender: 'female', height, weight: Number(weight), front_image, side_image } as const;
    const taskUrl = await createPersonWithPhotos(person, signal);
    setProgress(stops.taken);
    return waitForPerson(taskUrl, signal);
  }

  async function save(person: Person) {
    const body_measurements = { ...(height && { height }), ...measurementsOf(person) };
    const settings = person.id ? { settings: { user_3d_look_id: person.id } } : {};
    if (!(await saveProfile({ body_measurements, ...settings }))) return setUnsaved(person);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.body_scan_mode_done, mode);
    replace('bodyMeasurementsScreen', { fromScreen: ScreenNames.processBodyPhotos, buttonText: strings.save });
  }

  async function run() {
    const turn = runs.start();
    const photos = await Promise.all([frontPhoto, sidePhoto].map(resizePhoto)).catch(() => null);
    const result = photos && (await measure(photos, turn.signal).catch(() => null));
    if (!turn.isCurrent()) return;
    if (!result) {
      void postArbitraryData({ error_3d_look: 'Request cancelled with timeout' }, anyone);
      return replace('failedBodyPhotoAnalysis', { weight, isSelfie, customError: connectionFailed });
    }
    void reportScan(photos, result).catch(() => {});
    setProgress(100);
    await sleep(1000); // until the bar has got there
    if (!turn.isCurrent()) return;
    if ('person' in result && Object.keys(measurementsOf(result.person)).length > 0) {
      const { person } = result;
      KivAnalytics.sendEvent(AnalyticsEventsEnum.body_scan_complete, mode);
      if (person.id) void setAnalyticsUserProperty(KivAmplitudeAnalyticsPropertiesEnum.id_3d_look, person.id);
      return save(person);
    }
    const error = 'error' in result ? result.error : '';
    KivAnalytics.sendEvent(AnalyticsEventsEnum.body_scan_error_view, { ...mode, error_messages: error });
    replace('failedBodyPhotoAnalysis', { weight, isSelfie, error });
  }
  useTimer(run, 0);
  useEffect(keepAwake, []); // the scan would stop if the phone locked itself

  function saveAgain() {
    setUnsaved(undefined);
    if (unsaved) void save(unsaved);
  }
  return { progress, lastStop: stops.taken, saveAgain: unsaved && saveAgain };
}

/** Sends the result of a scan and its photos to the backend, so that we can see why some scans fail. */
async function reportScan(photos: string[], result: ScanResult) {
  const user = thisUser();
  const { signal } = new AbortController();
  const addresses: string[] = [];
  for (const photo of photos) addresses.push((await uploadPhoto('body_analysis_3d_look', photo, signal, 'jpg')).url);
  const [front, side] = addresses.map((url) => ({ url }));
  const outcome = 'person' in result ? { measurements_3d_look: result.person } : { error_3d_look: result.error };
  await postArbitraryData({ front_photo_3d_look: front, side_photo_3d_look: side, ...outcome }, user);
}
