import { platform } from './platform';

/** What a browser can say. `?installer=TestFlight` makes the tab pose as a test install until it is closed. */
const asked = new URLSearchParams(location.search).get('installer');
if (asked) sessionStorage.setItem('installer', asked);

export const deviceInfo = {
  model: 'Browser',
  osName: platform === 'ios' ? 'iOS' : 'Android',
  osVersion: '17',
  appVersion: '1.0.0',
  build: '1',
  hasNotch: false,
  statusBarHeight: 0,
  installer: async () => sessionStorage.getItem('installer') ?? '',
  async uniqueId() {
    const known = localStorage.getItem('deviceUniqueId');
    const id = known ?? crypto.randomUUID();
    if (!known) localStorage.setItem('deviceUniqueId', id);
    return id;
  },
};
