import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { renderApp } from 'testing/renderApp';
import { readPhotoLibrary } from '@/device/photoLibrary';
import { GalleryList } from './GalleryList';

jest.mock('@/device/photoLibrary', () => ({ readPhotoLibrary: jest.fn() }));

test.each([
  ['a library that can’t be read is asked no more', () => Promise.reject(new Error('Unreadable')), 0],
  ['some photos are allowed', async () => ({ photos: ['file:///coat.jpg'], isPartial: true }), 1],
])('%s: the phone’s own window stays at hand', async (_, read, photos) => {
  let questions = 0;
  jest.mocked(readPhotoLibrary).mockImplementation(() => {
    if (++questions > 50) return new Promise(() => {}); // or the test would never end
    return read();
  });
  const app = await renderApp(<GalleryList selected={[]} onImageSelect={() => {}} onTakePhoto={() => {}} />);
  await act(() => new Promise((done) => setTimeout(done, 500)));
  expect(questions).toBeLessThan(5);
  expect(app.queryAllByRole('checkbox')).toHaveLength(photos);
  expect(app.getByRole('button', { name: 'Choose photo' })).toBeTruthy();
});

test('a photo taken in between is there when the user comes back', async () => {
  const photos = ['file:///coat.jpg'];
  jest.mocked(readPhotoLibrary).mockImplementation(async () => ({ photos: [...photos] }));
  const hear = jest.spyOn(AppState, 'addEventListener');
  const app = await renderApp(<GalleryList selected={[]} onImageSelect={() => {}} onTakePhoto={() => {}} />);
  expect(app.getAllByRole('checkbox', { name: 'Select photo' })).toHaveLength(1);
  photos.unshift('file:///new.jpg');
  await act(async () => hear.mock.calls.forEach(([event, listener]) => event === 'change' && listener('active')));
  expect(app.getAllByRole('checkbox')).toHaveLength(2);
});
