import { fakeBackend } from 'testing/fakeBackend';
import { setCredentials } from '@/api/credentials';
import { resizePhoto } from '@/device/resizePhoto';
import { detect } from './detectAll';

jest.mock('@/device/resizePhoto', () => ({ resizePhoto: jest.fn(async () => 'small.jpg') }));

test('a photo that is made smaller while its user leaves goes into nobody else’s closet', async () => {
  const backend = fakeBackend({});
  setCredentials({ accessToken: 'A', userId: 'ann' });
  jest.mocked(resizePhoto).mockImplementationOnce(async () => {
    setCredentials({ accessToken: 'B', userId: 'bob' });
    return 'small.jpg';
  });
  const upload = { photo_url: 'large.jpg', isOriginal: true, index: 0 } as Parameters<typeof detect>[0];
  expect(await detect(upload, { uploadDirectly: true, signal: new AbortController().signal })).toMatchObject({
    state: 'failed',
  });
  expect(backend.sent).toEqual([]);
});
