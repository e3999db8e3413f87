import { useEffect, useEffectEvent } from 'react';
import { showDialog } from '@/device/dialog';
import { openSettings } from '@/device/phoneSettings';
import { checkPermission, type PermissionStatus, requestPermission } from '@/device/permissions';
import { strings } from '@/i18n/strings';

const isGiven = (status: PermissionStatus) => status === 'granted' || status === 'limited';

/**
 * Asks for the camera once, when its component first shows, and reports the answer. Where the phone no longer asks, a
 * dialog leads to its settings; what the user changes there counts when the camera next opens.
 */
export function useCameraPermission(report: (isGiven: boolean) => void = () => {}) {
  const tell = useEffectEvent(report);
  useEffect(() => {
    let isOpen = true;
    void askForCamera((answer) => isOpen && tell(answer));
    return () => {
      isOpen = false;
    };
  }, []);
}

async function askForCamera(answer: (isGiven: boolean) => void) {
  const status = await checkPermission('camera').catch(() => 'unavailable' as const);
  if (isGiven(status)) return answer(true);
  if (status === 'denied') return answer(isGiven(await requestPermission('camera').catch(() => status)));
  showDialog(strings.cameraPermissionAlertTitle, strings.cameraPermissionAlertMessage, [
    { text: strings.cancel, style: 'cancel', onPress: () => answer(false) },
    { text: strings.settings, onPress: openSettings },
  ]);
}
