import { act, fireEvent } from '@testing-library/react-native';
import { useReducer } from 'react';
import { Refusal } from 'testing/fakeBackend';
import { makeClothingItem, makeShot } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { strings } from '@/i18n/strings';
import type { CatalogType } from '@/state/enums';
import { subscribeToErrors } from '@/state/events';
import { SmallClothingCard } from '../SmallClothingCard';
import type { PressedCard } from './usePressedCard';
import { usePressItem } from './usePressItem';

const clothingItem = makeClothingItem({ clothing_item_id: 7 });

async function pressCard(catalogType: CatalogType, replies: object) {
  function Card() {
    const press = usePressItem(catalogType);
    const [presses, count] = useReducer((n: number) => n + 1, 0);
    const onPress = (card: PressedCard) => {
      count(); // the next press is on another card, as after scrolling
      press(card);
    };
    return <SmallClothingCard key={presses} {...{ clothingItem, catalogType, onPress }} />;
  }
  const errors: string[] = [];
  const subscription = subscribeToErrors((text) => errors.push(text));
  const app = await renderApp(<Card />, { replies: { ...replies } });
  const press = () => act(async () => void fireEvent.press(app.getByText('Nord')));
  await press();
  subscription.unsubscribe();
  return { app, press, errors };
}

describe('an item for the closet', () => {
  beforeEach(() => jest.useFakeTimers());

  test('is added once, and kept again from then on', async () => {
    const { app, press } = await pressCard('addToWardrobe', {
      'POST user_clothing_items': makeShot({ image_id: 3 }),
      'PATCH user_clothing_items/3': makeShot({ image_id: 3 }),
    });
    expect(app.getByText(strings.addedToWardrobe)).toBeTruthy();
    await act(() => jest.advanceTimersByTimeAsync(1500));
    await press();
    expect(app.getByText(strings.alreadyInWardrobe)).toBeTruthy();
    expect(app.backend.bodiesOf('POST user_clothing_items')).toEqual([{ clothing_item_id: 7, is_liked: true }]);
    expect(app.backend.bodiesOf('PATCH user_clothing_items/3')).toEqual([{ is_liked: true }]);
  });

  test.each([
    ['refused', new Refusal(500, { item: makeShot() })],
    ['answered with nothing', {}],
  ])('is not added when the request is %s, and the user hears of it', async (_, answer) => {
    const { app, errors } = await pressCard('addToWardrobe', { 'POST user_clothing_items': answer });
    expect(errors).toEqual([strings.unexpectedError]);
    expect(app.queryByText(strings.addedToWardrobe)).toBeNull();
  });
});

test('an item of any other list opens its page', async () => {
  const { app } = await pressCard('basic', {});
  expect(app.openScreen()).toMatchObject({ name: 'clothingCard', params: { clothingItem, catalogType: 'basic' } });
});
