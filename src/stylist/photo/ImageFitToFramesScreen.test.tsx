import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { garmentPhoto } from '@/wardrobe/garmentPhoto';
import ImageFitToFramesScreen from './ImageFitToFramesScreen';

test('a photo that the user wants to take anew isn’t offered again', async () => {
  const params = { image: 'file:///blurred.jpg', fromCamera: true };
  const app = await renderApp(<ImageFitToFramesScreen route={{ key: '', name: 'fitImageForDezovUr', params }} />);
  await act(async () => garmentPhoto.keep([params.image]));
  expect(garmentPhoto.photos.get()).toHaveLength(1);
  await act(async () => void fireEvent.press(app.getByRole('button', { name: 'Retake' })));
  expect(garmentPhoto.photos.get()).toEqual([]);
});
