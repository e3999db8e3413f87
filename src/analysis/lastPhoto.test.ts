import { convertImageToBase64 } from '@/device/photo';
import { retrieveData } from '@/state/keyValue';
import { keepLastPhoto } from './lastPhoto';

jest.mock('@/device/photo', () => ({ convertImageToBase64: jest.fn() }));

test('a photo that cannot be read leaves the one before', async () => {
  jest.mocked(convertImageToBase64).mockResolvedValueOnce('AAAA').mockRejectedValueOnce(new Error('no such file'));
  await keepLastPhoto('file:///selfie.jpg');
  await keepLastPhoto('file:///gone.jpg');
  expect(await retrieveData('user_last_photo')).toBe('data:image/jpg;base64,AAAA');
});
