import { fakeBackend } from 'testing/fakeBackend';
import { attribution } from './attribution';

const launch = (deepLinkStatus: string) => ({
  'GET outside/attribution': { id: 'af', conversion: {}, deep_link: { deepLinkStatus } },
});

test('the link behind a launch is followed once, also if Android opens the app anew in the same run', async () => {
  const backend = fakeBackend(launch('FOUND'));
  const heard: (string | undefined)[] = [];
  attribution.onDeepLink(({ deepLinkStatus }) => heard.push(deepLinkStatus));
  attribution.prepare();
  await attribution.start();
  Object.assign(backend.replies, launch('NOT_FOUND'));
  await attribution.start();
  expect(heard).toEqual(['FOUND', 'NOT_FOUND']);
});
