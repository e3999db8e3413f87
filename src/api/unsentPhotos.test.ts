import * as phone from '@/device/photo';
import { forgetInMemory } from '@/state/sharedState';
import { setCredentials } from './credentials';
import { unsentPhotos } from './unsentPhotos';

const stored = async () => (await phone.openPhotos('unsent')).map(({ uri }) => uri);
/** Lets everything run that is under way. */
const settle = () => new Promise((done) => setTimeout(done, 20));
const waiting = ({ photos }: ReturnType<typeof unsentPhotos>) => photos.get()?.map(({ uri }) => uri);

beforeEach(async () => {
  await phone.forgetPhotos();
  forgetInMemory();
});

test('what the last run has left is found, with newer photos behind it, and dropped once it is analyzed', async () => {
  const { keep } = unsentPhotos('garments', { most: 3 });
  keep(['coat', 'shoes']);
  await settle();
  const afterRestart = unsentPhotos('garments', { most: 3 });
  afterRestart.keep(['hat']);
  await settle();
  expect(waiting(afterRestart)).toEqual(['copy of coat', 'copy of shoes', 'hat']);
  afterRestart.keep(['bag']);
  afterRestart.drop(['copy of shoes', 'hat']);
  await settle();
  expect(waiting(afterRestart)).toEqual(['bag']);
  expect(await stored()).toEqual(['copy of bag']);
});

test('photos whose garments the user still chooses from are there after a restart, but not once that is over', async () => {
  const { keep, setAnalyzed, dropAnalyzed } = unsentPhotos('garments', { most: 3 });
  keep(['coat', 'shoes']);
  await settle();
  setAnalyzed(['coat']);
  expect(await stored()).toHaveLength(2);
  keep(['hat']);
  dropAnalyzed();
  await settle();
  expect(await stored()).toEqual(['copy of shoes', 'copy of hat']);
});

test('a tab of the browser leaves alone what waits in another one', async () => {
  const [tab, other] = [unsentPhotos('garments', { most: 3 }), unsentPhotos('garments', { most: 3 })];
  await other.read();
  tab.keep(['coat']);
  await settle();
  other.keep(['shoes']);
  other.drop();
  await settle();
  expect(await stored()).toEqual(['copy of coat']);
});

test.each([
  ['the backend has analyzed it', (selfie: ReturnType<typeof unsentPhotos>) => selfie.drop()],
  ['the user has signed out', () => setCredentials({})],
])('a photo that is still being stored when %s doesn’t stay on the phone', async (_, end) => {
  setCredentials({ accessToken: 'token', userId: 'ann' });
  const selfie = unsentPhotos('selfie');
  await selfie.read();
  let goOn = () => {};
  const { keepPhoto } = phone;
  jest.spyOn(phone, 'keepPhoto').mockImplementationOnce(async (name, uri) => {
    await new Promise<void>((done) => (goOn = done));
    return keepPhoto(name, uri);
  });
  selfie.keep(['selfie']);
  await settle();
  end(selfie);
  await phone.forgetPhotos();
  goOn();
  await settle();
  expect(await stored()).toEqual([]);
});
