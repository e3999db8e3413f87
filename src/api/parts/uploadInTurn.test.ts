import { uploadInTurn } from './uploadInTurn';

jest.mock('@/device/photo', () => ({ photoBlob: async () => ({ type: 'image/jpeg' }) }));

/** Acts as a line that takes `seconds` for one photo, and several times as long for several at once. */
function slowLine(seconds: number) {
  const underWay = new Map<object, number>();
  setInterval(() => {
    const share = 1 / underWay.size;
    for (const [photo, left] of underWay) underWay.set(photo, left - share);
  }, 1000);
  global.fetch = (_url, { method, signal } = {}) => {
    if (method !== 'PUT') return Promise.resolve(Response.json({ presigned_url: 'http://storage', url: 'coat' }));
    const photo = {};
    underWay.set(photo, seconds);
    return new Promise<Response>((done, fail) => {
      const watch = setInterval(() => underWay.get(photo)! <= 0 && end(() => done(Response.json({}))), 100);
      const end = (tell: () => void) => {
        underWay.delete(photo);
        clearInterval(watch);
        tell();
      };
      signal?.addEventListener('abort', () => end(() => fail(new DOMException('', 'AbortError'))));
    });
  };
}

const upload = ({ signal } = new AbortController()) =>
  uploadInTurn({ folder: 'wardrobe_v2', photo: 'file:///coat.jpg', signal }).then(
    () => 'sent',
    () => 'failed',
  );

beforeEach(() => jest.useFakeTimers());

test('four photos get through a line on which all together would run out of time', async () => {
  slowLine(10);
  const ends = Promise.all([upload(), upload(), upload(), upload()]);
  await jest.advanceTimersByTimeAsync(50_000);
  expect(await ends).toEqual(['sent', 'sent', 'sent', 'sent']);
});

test('a dead line is told of after half a minute, however many photos wait; the next photo tries it again', async () => {
  slowLine(Infinity);
  const ends = Promise.all([upload(), upload(), upload()]);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await ends).toEqual(['failed', 'failed', 'failed']);

  slowLine(1);
  const next = upload();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await next).toBe('sent');
});

test('photos of a page that the user has left hold up no other one', async () => {
  slowLine(20);
  const page = new AbortController();
  const left = Promise.all([upload(page), upload(page)]);
  await jest.advanceTimersByTimeAsync(5000);
  const next = upload();
  page.abort();
  await jest.advanceTimersByTimeAsync(22_000);
  expect([await left, await next]).toEqual([['failed', 'failed'], 'sent']);
});
