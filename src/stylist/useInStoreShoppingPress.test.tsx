import { act, fireEvent } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { makeItem, makeShot } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { setCredentials } from '@/api/credentials';
import { navigationRef, type useTypedNavigation } from '@/navigation/navigate';
import type { DetectionScreenParams } from '@/wardrobe/screens';
import { useInStoreShoppingPress } from './useInStoreShoppingPress';

const Start = ({ styleCourse = false }) => (
  <Pressable testID="start" onPress={useInStoreShoppingPress({ styleCourse })} />
);

const screens = () => navigationRef.getState()?.routes.map(({ name }) => name);
const params = <Params,>() => navigationRef.getCurrentRoute()?.params as Params;
const [coat, scarf] = [makeItem({ image_id: 5 }), makeItem({ image_id: 6 })];

/** Goes on to the page with the garments found, of which there are two. */
async function photograph(likes: number, shot: object | number, styleCourse = false) {
  const app = await renderApp(<Start styleCourse={styleCourse} />, {
    replies: {
      'POST user_clothing_items/set_likes': () => likes,
      'GET user_clothing_items/5': shot,
      'POST profiles/me/looks': 500,
    },
  });
  fireEvent.press(app.getByTestId('start'));
  act(() => params<{ onContinue: () => void }>().onContinue());
  act(() => params<{ onTakeImage: (photo: string) => void }>().onTakeImage('photo'));
  expect(params()).toMatchObject({ fromScreen: 'landingScreen' });
  act(() => params<{ anotherServicesByPass: (photo: string) => void }>().anotherServicesByPass('small'));
  expect(screens()).toEqual(['landingScreen', 'cameraWithGallery', 'fitImageForDezovUr', 'userClothingItemsDetection']);
  const { onButtonPress } = params<DetectionScreenParams>();
  const pop = jest.fn();
  const choose = (isThere: boolean) => {
    const screen = { isFocused: () => isThere, pop } as unknown as ReturnType<typeof useTypedNavigation>;
    return act(async () => onButtonPress({ selected: [coat], unselected: [scarf] }, screen));
  };
  return { ...app, choose };
}

test('the result of a check leads back to where the user began, even if no outfits can be made', async () => {
  const { choose, backend } = await photograph(200, makeShot({ image_id: 5 }));
  await choose(true);
  expect(screens()).toEqual(['landingScreen', 'matchResult']);
  expect(backend.bodiesOf('POST user_clothing_items/set_likes')).toEqual([{ selected: [], unselected: [6] }]);
});

test('in the style course the result takes the place of the step that led to it', async () => {
  const { choose } = await photograph(200, makeShot({ image_id: 5 }), true);
  await choose(true);
  expect(screens()).toEqual(['matchResult']);
  expect(params()).toMatchObject({ styleCourse: true });
});

test.each([
  ['the choice isn’t kept', 500, makeShot({ image_id: 5 })],
  ['the garment can’t be read', 200, 404],
])('when %s, the user hears of it and can take another photo', async (_, likes, shot) => {
  const { choose } = await photograph(likes, shot);
  await choose(true);
  expect(screens()).toEqual(['landingScreen', 'clothesDetectionErrorScreen']);
  act(() => params<{ onTryAgain: () => void }>().onTryAgain());
  expect(screens()).toEqual(['landingScreen', 'photoForWidget']);
});

test('what ends after the user has left opens nothing', async () => {
  const { choose } = await photograph(200, makeShot({ image_id: 5 }));
  const before = screens();
  await choose(false);
  expect(screens()).toEqual(before);
});

test('a session that ends during the check has no outfits made for the next user', async () => {
  const { choose, backend } = await photograph(200, makeShot({ image_id: 5 }));
  setCredentials({ userId: 'ann' });
  backend.replies['POST user_clothing_items/set_likes'] = () => {
    setCredentials({ userId: 'bob' });
    return 200;
  };
  await choose(false);
  expect(backend.bodiesOf('POST profiles/me/looks')).toEqual([]);
});
