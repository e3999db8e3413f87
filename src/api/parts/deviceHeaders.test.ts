import { deviceInfo } from '@/device/deviceInfo';
import { deviceHeaders } from './deviceHeaders';

test("a phone's name goes into a header whatever signs it has", () => {
  jest.replaceProperty(deviceInfo, 'model', 'INCO AIR®');
  expect(deviceHeaders()).toMatchObject({ 'X-Pell-Device-Family': 'INCO AIR?' });
});
