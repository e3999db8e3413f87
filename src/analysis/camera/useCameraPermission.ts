import { useEffect, useEffectEvent, useRef } from 'react';
import { showDialog } from '@/device/dialog';
import { checkPermission, type PermissionStatus, requestPermission } from '@/device/permissions';
import { openSettings } from '@/device/phoneSettings';
import { useAppState } from '@/general/activity';
import { strings } from '@/i18n/strings';

const isGiven = (status: PermissionStatus) => status === 'granted' || status === 'limited';

/**
 * Asks for permission to use the camera when the component first shows, and reports the answer. If the phone no longer
 * asks, a dialog leads to its settings; a permission given there counts as soon as the user comes back.
 */
export function useCameraPermission(report: (isGiven: boolean) => void = () => {}) {
  const told = useRef<boolean>(undefined);
  function tell(answer: boolean) {
    if (told.current === answer) return; // the phone's own question, too, counts as leaving the app and coming back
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
  // also if blocked: Android says so after its question was closed without an answer, and for "Ask every time" in the
  // settings
  const status = await requestPermission('camera').catch(() => before);
  if (isGiven(status)) return answer(true);
  if (before === 'denied' || status === 'denied') return answer(false); // the user has just refused: no dialog
  showDialog(strings.cameraPermissionAlertTitle, strings.cameraPermissionAlertMessage, [
    { text: strings.cancel, style: 'cancel', onPress: () => answer(false) },
    { text: strings.settings, onPress: openSettings },
  ]);
}
