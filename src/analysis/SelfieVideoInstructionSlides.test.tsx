import { fireEvent } from '@testing-library/react-native';
import { disk } from 'testing/phone/expo-file-system';
import { renderApp } from 'testing/renderApp';
import { SelfieVideoInstructionSlides } from './SelfieVideoInstructionSlides';

test('whoever took a selfie before the phone closed the app comes to it without the films', async () => {
  disk.files.set('Documents/photos/unsent-selfie-1-0@1.jpg', 'selfie');
  const openCamera = jest.fn();
  const app = await renderApp(<SelfieVideoInstructionSlides start onFinishPress={openCamera} />);
  fireEvent.press(app.getAllByRole('button', { name: 'Continue' })[0]);
  expect(openCamera).toHaveBeenCalled();
});
