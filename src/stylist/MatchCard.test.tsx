import { act, fireEvent } from '@testing-library/react-native';
import { makeClothingItem, makeShot } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { MatchCard } from './MatchCard';
import { judge } from './useJudgedShot';

beforeEach(() => jest.useFakeTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const garment = 'GET user_clothing_items/5';
const waiting = makeShot({ image_id: 5, compatibility: {} });

test('a garment is asked for until the backend has judged it', async () => {
  const app = await renderApp(<MatchCard imageId={5} />, { replies: { [garment]: waiting } });
  await pass(1000);
  app.backend.replies[garment] = makeShot({ image_id: 5, compatible_wardrobe_count: 3 });
  await pass(500);
  expect(app.getByText('Yes! It’s 82% Match!')).toBeTruthy();
  expect(app.getByText('3 Closet matches')).toBeTruthy();
  const asked = app.backend.paramsOf(garment).length;
  await pass(5000);
  expect(app.backend.paramsOf(garment).length).toBe(asked);
});

test('one that can’t be judged says why, and is asked for no more', async () => {
  const failed = makeShot({
    item: { image_id: 5, classification_context: { state: 'FAILED', error_message_localized: 'Too dark' } },
  });
  const app = await renderApp(<MatchCard imageId={5} />, { replies: { [garment]: failed } });
  await pass(5000);
  expect(app.getByText('Too dark')).toBeTruthy();
  expect(app.backend.paramsOf(garment).length).toBe(1);
});

test('one that never gets a verdict isn’t asked for for ever', async () => {
  const app = await renderApp(<MatchCard imageId={5} />, { replies: { [garment]: waiting } });
  await pass(125_000);
  expect(app.getByText(/Something went wrong/)).toBeTruthy();
  const asked = app.backend.paramsOf(garment).length;
  await pass(20_000);
  expect(app.backend.paramsOf(garment).length).toBe(asked);
});

test.each([
  ['silent', null, 25_000],
  ['broken', 500, 25_000],
  ['broken for minutes', 500, 200_000],
])(
  'who waits for a backend that is %s soon learns of it, and gets the verdict once it is back',
  async (_, dead, ms) => {
    const app = await renderApp(<MatchCard imageId={5} />, { replies: { [garment]: dead } });
    await pass(ms);
    expect(app.getByText(/Something went wrong/)).toBeTruthy();
    app.backend.replies[garment] = makeShot({ image_id: 5 });
    await pass(20_000);
    expect(app.getByText('Yes! It’s 82% Match!')).toBeTruthy();
  },
);

test('a verdict that needs 20 seconds on a slow line arrives', async () => {
  const app = await renderApp(<MatchCard />);
  const { fetch } = global;
  global.fetch = async (address, options) => {
    await new Promise((end, fail) => {
      setTimeout(end, 20_000);
      options?.signal?.addEventListener('abort', fail);
    });
    return fetch(address, options);
  };
  app.backend.replies[garment] = makeShot({ image_id: 5 });
  const judged = judge(5, () => true);
  await pass(50_000);
  expect(await Promise.race([judged, 'nothing'])).toMatchObject({ shot: { image_id: 5 } });
});

test('an item of a shop that comes without a verdict is waited for no longer', async () => {
  const app = await renderApp(<MatchCard clothingItem={makeClothingItem({ compatible_wardrobe_items: 2 })} />);
  expect(app.getByText('2 Closet matches')).toBeTruthy();
  expect(app.queryByLabelText('Loading')).toBeNull();
});

test('who doesn’t know their types yet is invited to find out, in place of a verdict', async () => {
  const shot = makeShot({ image_id: 5, compatibility: {}, compatible_wardrobe_count: 3 });
  const app = await renderApp(<MatchCard imageId={5} />, {
    account: { color_type_id: null },
    replies: { [garment]: shot },
  });
  expect(app.getByText('3 Closet matches')).toBeTruthy();
  fireEvent.press(app.getByRole('button', { name: 'Start' }));
  expect(app.openScreen()?.name).toBe('takePhotoInstructionNew');
});
