import { act, fireEvent } from '@testing-library/react-native';
import type { Replies } from 'testing/fakeBackend';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { setCredentials } from '@/api/credentials';
import ProcessBodyPhotos from './ProcessBodyPhotos';
import { createPersonWithPhotos, waitForPerson } from './service';

jest.mock('./service');
jest.mock('@/device/photo', () => ({
  fitPhoto: async (uri: string) => ({ uri: `small ${uri}` }),
  convertImageToBase64: async (uri: string) => `bytes of ${uri}`,
  photoBlob: async () => ({}),
}));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const mode = { weight: '60', isSelfie: true };

async function scan(replies: Replies = {}) {
  jest.useFakeTimers();
  const params = { ...mode, frontPhoto: 'front.jpg', sidePhoto: 'side.jpg' };
  const app = await renderApp(<ProcessBodyPhotos route={{ key: '', name: '', params }} />, {
    screen: 'processBodyPhotos',
    replies: { 'PATCH profiles/me': 500, ...replies },
  });
  await pass(1500);
  return app;
}

test('measurements that could not be saved wait for another try', async () => {
  jest.mocked(waitForPerson).mockResolvedValue({ person: { id: 42, front_params: { neck_length: 33 } } });
  const app = await scan();
  expect(app.openScreen()?.name).toBe('processBodyPhotos');
  expect(jest.mocked(createPersonWithPhotos).mock.calls[0][0]).toMatchObject({
    front_image: 'bytes of small front.jpg',
    side_image: 'bytes of small side.jpg',
  });
  app.backend.replies['PATCH profiles/me'] = makeAccount();
  fireEvent.press(app.getByRole('button', { name: 'TRY AGAIN' }));
  await pass(0);
  expect(app.openScreen()?.name).toBe('bodyMeasurementsScreen');
  expect(app.backend.bodiesOf('PATCH profiles/me')[1]).toEqual({
    body_measurements: { height: 170, neck: 33 },
    settings: { user_3d_look_id: 42 },
  });
});

test.each([
  ['a person without measurements', { person: { id: 42 } }, { ...mode, error: '' }],
  ['a judgement', { error: 'The body is not full' }, { ...mode, error: 'The body is not full' }],
])('%s counts as a failure, and changes nothing', async (_, result, params) => {
  jest.mocked(waitForPerson).mockResolvedValue(result);
  const app = await scan();
  expect(app.openScreen()).toMatchObject({ name: 'failedBodyPhotoAnalysis', params });
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([]);
});

test('photos that don’t reach the service show a connection error', async () => {
  jest.mocked(createPersonWithPhotos).mockRejectedValueOnce(new Error('offline'));
  const app = await scan();
  expect(app.openScreen()).toMatchObject({
    name: 'failedBodyPhotoAnalysis',
    params: { ...mode, customError: expect.stringMatching(/^Connection failed/) },
  });
});

test.each([
  ['of a user who is still here', 'ann', 1],
  ['of one who has left, for nobody else', 'bob', 0],
])('the photos are reported %s', async (_, next, reports) => {
  jest.mocked(waitForPerson).mockResolvedValue({ error: 'The body is not full' });
  setCredentials({ userId: 'ann' });
  const { backend } = await scan({
    'GET file_upload_url/body_analysis_3d_look/jpg': { presigned_url: 'http://localhost/put', url: 'stored' },
    'PUT put'() {
      setCredentials({ userId: next });
      return {};
    },
  });
  expect(backend.bodiesOf('POST arbitrary_data')).toHaveLength(reports);
});
