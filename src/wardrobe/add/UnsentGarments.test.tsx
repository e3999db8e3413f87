import { act } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { closetPhotos } from '../parts/closetPhotos';
import { UnsentGarments } from './UnsentGarments';

test('only photos whose garments the user hasn’t seen are offered again', async () => {
  const app = await renderApp(<UnsentGarments params={{}} />);
  await act(async () => closetPhotos.keep(['coat.jpg', 'shoes.jpg']));
  expect(app.getByText('These photos haven’t been added yet')).toBeTruthy();
  act(() => closetPhotos.setAnalyzed(['coat.jpg']));
  expect(app.getByText('This photo hasn’t been added yet')).toBeTruthy();
});
