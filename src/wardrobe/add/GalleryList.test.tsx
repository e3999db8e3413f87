import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { renderApp } from 'testing/renderApp';
import { newestPhoto, readPhotoLibrary } from '@/device/photoLibrary';
import { GalleryList } from './GalleryList';

jest.mock('@/device/photoLibrary', () => ({ readPhotoLibrary: jest.fn(), newestPhoto: jest.fn() }));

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

test.each([
  ['a photo taken in between is', ['file:///coat.jpg']],
  ['photos that the phone’s settings allow by now are', []],
])('%s there when the user comes back', async (_, photos: string[]) => {
  const before = photos.length;
  jest.mocked(newestPhoto).mockImplementation(async () => photos[0] ?? null);
  jest.mocked(readPhotoLibrary).mockImplementation(async () => ({ photos: [...photos] }));
  const hear = jest.spyOn(AppState, 'addEventListener');
  const app = await renderApp(<GalleryList selected={[]} onImageSelect={() => {}} onTakePhoto={() => {}} />);
  expect(app.queryAllByRole('checkbox', { name: 'Select photo' })).toHaveLength(before);
  photos.unshift('file:///new.jpg');
  await act(async () => hear.mock.calls.forEach(([event, listener]) => event === 'change' && listener('active')));
  expect(app.getAllByRole('checkbox')).toHaveLength(before + 1);
});
