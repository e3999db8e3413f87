import { act } from '@testing-library/react-native';
import { makeShot } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { navigationRef } from '@/navigation/navigate';
import { garmentPhoto } from '@/wardrobe/garmentPhoto';
import AnalyzePhotoScreen from './AnalyzePhotoScreen';

let mockRead: (photo: { type: string }) => void;
jest.mock('@/device/photo', () => ({
  ...jest.requireActual('@/device/photo'),
  photoBlob: () => new Promise((resolve) => (mockRead = resolve)),
}));

jest.useFakeTimers(); // the upload's time limit outlasts the test

test('a result that comes while the user is elsewhere waits for them', async () => {
  const params = { imageUri: 'coat.jpg', ml_category_group_id: 1 };
  const app = await renderApp(<AnalyzePhotoScreen route={{ key: '', name: 'analyzePhoto', params }} />, {
    replies: {
      'GET file_upload_url/ai_stylist_clothes/jpg': { presigned_url: 'http://localhost/put', url: 'photo' },
      'PUT put': {},
      'POST user_clothing_items': makeShot({ image_id: 5 }),
    },
  });
  const { key, name } = app.openScreen()!;
  act(() =>
    navigationRef.resetRoot({ index: 2, routes: [{ name: 'services' }, { key, name }, { name: 'favorites' }] }),
  );
  await act(async () => mockRead({ type: 'image/jpeg' }));
  expect(app.openScreen()?.name).toBe('favorites');
  act(() => navigationRef.goBack());
  expect(app.openScreen()).toMatchObject({ name: 'matchResult', params: { shot: { image_id: 5 } } });
  expect(navigationRef.getState()?.routes).toHaveLength(2);
});

test('a photo that doesn’t get through ends in words for the user', async () => {
  const params = { imageUri: 'coat.jpg', ml_category_group_id: 1 };
  const app = await renderApp(<AnalyzePhotoScreen route={{ key: '', name: 'analyzePhoto', params }} />, {
    replies: {
      'GET file_upload_url/ai_stylist_clothes/jpg': { presigned_url: 'http://localhost/put', url: 'photo' },
      'PUT put': 403,
    },
  });
  await act(async () => mockRead({ type: 'image/jpeg' }));
  await act(() => jest.advanceTimersByTimeAsync(5000)); // it is tried again a few times
  expect(app.getByText(/check your Internet connection/)).toBeTruthy();
});

test.each([
  ['refuses isn’t offered again', 400, 0],
  ['couldn’t judge can be sent again', 500, 1],
])('a photo that the backend %s', async (_, reply, waiting) => {
  const params = { imageUri: 'coat.jpg', ml_category_group_id: 1 };
  const app = await renderApp(<AnalyzePhotoScreen route={{ key: '', name: 'analyzePhoto', params }} />, {
    replies: {
      'GET file_upload_url/ai_stylist_clothes/jpg': { presigned_url: 'http://localhost/put', url: 'photo' },
      'PUT put': {},
      'POST user_clothing_items': reply,
    },
  });
  garmentPhoto.keep(['coat.jpg']);
  await act(async () => mockRead({ type: 'image/jpeg' }));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(garmentPhoto.photos.get()).toHaveLength(waiting);
  app.unmount();
});
