import { fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { CardsList } from './CardsList';

test.each([
  [null, 'takePhotoInstructionNew'],
  [39, 'archetypeResult'],
])('a user with the style type %s gets to the screen %s', async (archetype_id, screen) => {
  const app = await renderApp(<CardsList />, { account: { archetype_id } });
  fireEvent.press(app.getByText(/^Discover the patterns/));
  expect(app.openScreen()?.name).toBe(screen);
});
