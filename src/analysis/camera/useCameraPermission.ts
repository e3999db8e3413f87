import { useEffect, useEffectEvent, useRef } from 'react';
import { showDialog } from '@/device/dialog';
import { openSettings } from '@/device/phoneSettings';
import { checkPermission, type PermissionStatus, requestPermission } from '@/device/permissions';
import { useAppState } from '@/general/activity';
import { strings } from '@/i18n/strings';

const isGiven = (status: PermissionStatus) => status === 'granted' || status === 'limited';

/**
 * Asks for the camera once, when its component first shows, and reports the answer. Where the phone no longer asks, a
 * dialog leads to its settings; what the user allows there counts as soon as they come back.
 */
export function useCameraPermission(report: (isGiven: boolean) => void = () => {}) {
  const told = useRef<boolean>(undefined);
  function tell(answer: boolean) {
    if (told.current === answer) return; // the phone's own question, too, makes the user leave the app and come back
    told.current = answer;
    report(answer);
  }
  const tellFirst = useEffectEvent(tell);
  useEffect(() => {
    let isOpen = true;
    void askForCamera((answer) => isOpen && tellFirst(answer));
    return () => {
      isOpen = false;
    };
  }, []);
  useAppState(async (state) => {
    if (state === 'active' && !told.current && isGiven(await checkCamera())) tell(true);
  });
}

const checkCamera = () => checkPermission('camera').catch(() => 'unavailable' as const);

async function askForCamera(answer: (isGiven: boolean) => void) {
  const before = await checkCamera();
  if (isGiven(before)) return answer(true);
  // also if blocked: so Android calls a question that was only closed, and "Ask every time" in the settings
  const status = await requestPermission('camera').catch(() => before);
  if (isGiven(status)) return answer(true);
  if (before === 'denied' || status === 'denied') return answer(false); // they have just said so
  showDialog(strings.cameraPermissionAlertTitle, strings.cameraPermissionAlertMessage, [
    { text: strings.cancel, style: 'cancel', onPress: () => answer(false) },
    { text: strings.settings, onPress: openSettings },
  ]);
}
