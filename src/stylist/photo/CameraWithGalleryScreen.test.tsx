import { act, fireEvent } from '@testing-library/react-native';
import { disk } from 'testing/phone/expo-file-system';
import { renderApp } from 'testing/renderApp';
import CameraWithGalleryScreen from './CameraWithGalleryScreen';

test('a photo that was taken before the phone closed the app can still be used', async () => {
  disk.files.set('Documents/photos/unsent-garment-1-0@1.jpg', 'coat');
  const onTakeImage = jest.fn();
  const app = await renderApp(<CameraWithGalleryScreen route={{ key: '', name: '', params: { onTakeImage } }} />);
  await act(async () => void fireEvent.press(app.getByRole('button', { name: 'Use this photo' })));
  const [photo] = onTakeImage.mock.lastCall;
  expect(disk.files.get(photo.slice(disk.home.length))).toBe('coat');
});
