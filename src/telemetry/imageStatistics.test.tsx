import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';

import { anyone, api } from '@/api/api';

import { ImageSource, useLoadImageTimeCalc, useSendImageStatisticsInterval } from './imageStatistics';

const post = jest.spyOn(api, 'post');
const stored = async () => JSON.parse((await AsyncStorage.getItem('imageLoadStatistics')) ?? 'null');

beforeEach(async () => {
  jest.useFakeTimers();
  post.mockReset().mockResolvedValue({ status: 200, data: {} });
  await AsyncStorage.clear();
});

/** Loads pictures side by side. Each takes this many milliseconds. */
async function loadPictures(...times: number[]) {
  for (const ms of times) {
    const picture = renderHook(() => useLoadImageTimeCalc(ImageSource.catalog)).result.current;
    picture.onLoadStart();
    setTimeout(picture.onLoadEnd, ms);
  }
  await jest.advanceTimersByTimeAsync(Math.max(...times));
}

test('pictures are counted by tenths of a second, sent every minute and then forgotten', async () => {
  renderHook(() => useSendImageStatisticsInterval(60_000));
  await loadPictures(420, 380, 1_040);
  const data = {
    google_search_item_from_catalog: {},
    google_search_item_from_google: {},
    catalog_view: { '0.4': 2, '1': 1 },
  };
  expect(await stored()).toEqual(data);

  await jest.advanceTimersByTimeAsync(60_000);
  const report = { idempotency_key: expect.any(String), data };
  expect(post.mock.calls).toEqual([['/statistics/s3_upload', report, { user: anyone }]]);
  expect(await stored()).toBeNull();

  await jest.advanceTimersByTimeAsync(60_000);
  expect(post).toHaveBeenCalledTimes(1);
});

test('what is counted during an upload goes out with the next one', async () => {
  renderHook(() => useSendImageStatisticsInterval(60_000));
  post.mockImplementationOnce(() => new Promise((done) => setTimeout(done, 5_000)));
  await loadPictures(400, 400);
  await jest.advanceTimersByTimeAsync(60_000);
  await loadPictures(400, 700);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(post.mock.calls.map(([, body]) => body)).toMatchObject([
    { data: { catalog_view: { '0.4': 2 } } },
    { data: { catalog_view: { '0.4': 1, '0.7': 1 } } },
  ]);
});

test('a load that never began counts nothing', async () => {
  renderHook(() => useLoadImageTimeCalc(ImageSource.catalog)).result.current.onLoadEnd();
  await jest.advanceTimersByTimeAsync(0);
  expect(await stored()).toBeNull();
});
