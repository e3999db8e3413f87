import { deviceInfo } from '@/device/deviceInfo';
import { platform } from '@/device/platform';
import { longLocaleName } from '@/i18n/locale';
import { networkErrorDebugger } from '../api';

let installer = '';
deviceInfo.installer().then(
  (name) => {
    installer = name;
    if (name === 'TestFlight') networkErrorDebugger.turnOn();
  },
  () => {}, // the backend learns that the installer is unknown
);

/** Android can't send headers with other characters, and some makers' device names have them: "乐1s", "AIR®". */
const inAscii = (name: string) => name.replace(/[^ -~]/g, '?');

/** The headers that tell the backend about the phone. Every request has them. */
export const deviceHeaders = () => ({
  'X-Pell-Device-Family': inAscii(deviceInfo.model),
  'X-Pell-Device-Platform': platform,
  'X-Pell-Device-OS-Version': deviceInfo.osVersion,
  'X-Pell-Device-Locale': longLocaleName,
  'X-Pell-App-Version': deviceInfo.appVersion,
  'X-Pell-App-Build': deviceInfo.build,
  'X-Pell-Is-Dev': installer || 'false',
});
