import { act, fireEvent } from '@testing-library/react-native';
import { Image } from 'react-native';
import { disk } from 'testing/phone/expo-file-system';
import { renderApp } from 'testing/renderApp';
import CameraWithGalleryScreen from './CameraWithGalleryScreen';

const params = { onTakeImage: jest.fn() };
const renderCamera = () => renderApp(<CameraWithGalleryScreen route={{ key: '', name: '', params }} />);
beforeEach(() => disk.files.set('Documents/photos/unsent-garment-1-0@1.jpg', 'coat'));

test('a photo that was taken before the phone closed the app can still be used', async () => {
  const app = await renderCamera();
  await act(async () => void fireEvent.press(app.getByRole('button', { name: 'Use this photo' })));
  const [photo] = params.onTakeImage.mock.lastCall;
  expect(disk.files.get(photo.slice(disk.home.length))).toBe('coat');
});

test('a photo that the phone can’t read isn’t offered', async () => {
  const app = await renderCamera();
  fireEvent(app.UNSAFE_getByType(Image), 'error');
  expect(app.queryByRole('button', { name: 'Use this photo' })).toBeNull();
});
