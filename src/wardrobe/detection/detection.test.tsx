import { act, fireEvent } from '@testing-library/react-native';
import { makeItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { resizePhoto } from '@/device/resizePhoto';
import { strings } from '@/i18n/strings';
import { subscribeToErrors } from '@/state/events';
import { SelectType } from '../addItem';
import type { DetectionScreenParams } from '../screens';
import Screen from './UserClothingItemsDetectionScreen';

jest.mock('@/device/resizePhoto', () => ({ resizePhoto: jest.fn() }));

const heard = jest.fn();
subscribeToErrors(heard);

/** For each photo, the ids of its garments, or the error status that the backend replies with. */
type Photos = Record<string, number[] | number>;

async function search(photos: Photos, changes: Partial<DetectionScreenParams> = {}) {
  const onButtonPress = jest.fn<void, Parameters<DetectionScreenParams['onButtonPress']>>();
  const onOpenErrorScreen = jest.fn();
  const params: DetectionScreenParams = {
    uploadData: Object.keys(photos).map((photo_url, index) => ({ photo_url, app_screen: 'wardrobe_v2', index })),
    uploadDirectly: true,
    selectType: SelectType.select,
    title: 'Select items to add',
    buttonText: 'ADD SELECTED',
    feature: 'Wardrobe',
    onButtonPress,
    onOpenErrorScreen,
    ...changes,
  };
  const answer = ({ photo_url }: { photo_url: string }) => {
    const found = photos[photo_url];
    return typeof found === 'number'
      ? found
      : { thumbnail: '', items: found.map((image_id) => makeItem({ image_id })) };
  };
  const app = await renderApp(<Screen route={{ key: '', name: '', params }} />, {
    replies: { 'POST user_clothing_items/one_to_many': answer },
  });
  await act(async () => {});
  const choice = () => {
    const { selected, unselected } = onButtonPress.mock.lastCall![0];
    return [selected, unselected].map((items) => items.map(({ image_id }) => image_id));
  };
  return { ...app, onButtonPress, onOpenErrorScreen, choice };
}

test('photos that didn’t get through go up again alone, the others stay as they are', async () => {
  const photos: Photos = { coat: [1, 2], wall: 400, shoes: 503 };
  const app = await search(photos);
  expect(app.onOpenErrorScreen).not.toHaveBeenCalled();
  expect(app.getByText("Unfortunately, we couldn't identify any items in this photo")).toBeOnTheScreen();
  expect(app.getByText('We couldn’t upload this photo')).toBeOnTheScreen();
  fireEvent.press(app.getAllByRole('checkbox')[1]);

  photos.shoes = [3];
  await act(async () => void fireEvent.press(app.getByText('RETRY')));
  expect(app.backend.bodiesOf('POST user_clothing_items/one_to_many')).toHaveLength(4);
  await act(async () => void fireEvent.press(app.getByText('ADD SELECTED')));
  expect(app.choice()).toEqual([[2], [1, 3]]);
});

test('a photo that can’t be read leads back to the others, with a word: it isn’t one without garments', async () => {
  jest.mocked(resizePhoto).mockRejectedValue(new Error('Half a file'));
  const app = await search(
    { half: [] },
    { uploadData: [{ photo_url: 'half', isOriginal: true, app_screen: '', index: 0 }] },
  );
  expect(app.onOpenErrorScreen).not.toHaveBeenCalled();
  expect(heard).toHaveBeenCalledWith(strings.addItemsWithCards_resizeError);
});

test('everything found is taken with two taps', async () => {
  const app = await search({ coat: [1, 2], shoes: [3] });
  fireEvent.press(app.getByText('Select all'));
  await act(async () => void fireEvent.press(app.getByText('ADD SELECTED')));
  expect(app.choice()).toEqual([[1, 2, 3], []]);
});

test('of several garments one can be the answer', async () => {
  const app = await search({ coat: [1, 2] }, { selectType: SelectType.radio });
  for (const radio of app.getAllByRole('radio')) fireEvent.press(radio);
  await act(async () => void fireEvent.press(app.getByText('ADD SELECTED')));
  expect(app.choice()).toEqual([[2], [1]]);
});

test.each<[string, Photos, string]>([
  ['no garment on any photo', { wall: 400, floor: 400 }, 'no items fround'],
  ['a backend out of order', { coat: 503, shoes: 503 }, 'processing error'],
  ['a line that broke', { coat: 400, shoes: 0 }, 'connection error'],
  ['a network that wants a password first', { coat: 302 }, 'connection error'],
])('%s is told once', async (_, photos, error) => {
  const app = await search(photos);
  expect(app.onOpenErrorScreen.mock.calls).toEqual([[error, { feature: 'Wardrobe' }]]);
});

test('a garment alone needs no choice; if it can’t be kept, the user can try again', async () => {
  const app = await search({ coat: [1] });
  expect(app.choice()).toEqual([[1], []]);
  fireEvent.press(app.getByRole('checkbox'));
  await act(async () => void fireEvent.press(app.getByText('ADD SELECTED')));
  expect(app.onButtonPress).toHaveBeenCalledTimes(2);
});
