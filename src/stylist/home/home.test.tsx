import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { openUrl } from '@/device/links';
import { QuestionnaireBanner } from './QuestionnaireBanner';
import { WeatherOutfitsBlock } from './WeatherOutfitsBlock';

jest.mock('@/device/position', () => ({ askForPosition: async () => false }));
jest.mock('@/device/links', () => ({ ...jest.requireActual('@/device/links'), openUrl: jest.fn(async () => true) }));

const days = (count: number) => Date.now() / 1000 - count * 24 * 3600;

test('the survey comes after two weeks and goes for good once it is closed', async () => {
  const ofAge = (age: number) => renderApp(<QuestionnaireBanner />, { account: { time_created: days(age) } });
  expect((await ofAge(13)).queryByText('Take a survey')).toBeNull();

  const app = await ofAge(15);
  fireEvent.press(app.getByText('Take a survey'));
  expect(openUrl).toHaveBeenCalledWith(expect.stringContaining('utm_content=ann'));
  await act(async () => fireEvent.press(app.getByRole('button', { name: 'Close' })));
  expect(app.queryByText('Take a survey')).toBeNull();
});

const stat = (current_counts: Record<string, number>) => ({ current_counts, target_counts: { 1: 4, 2: 3 } });

test.each([
  ['one top is enough for outfits', stat({ 1: 1 }), { outfits: 1, invitation: 0 }],
  ['shoes alone are none', stat({ 3: 5 }), { outfits: 0, invitation: 1 }],
  ['a closet that can’t be counted counts as empty', 500, { outfits: 0, invitation: 1 }],
])('outfits of the user’s own clothes: %s', async (_, reply, { outfits, invitation }) => {
  const looks = 'GET v3/profiles/me/looks';
  const app = await renderApp(<WeatherOutfitsBlock />, {
    account: { accuracy: { ...makeAccount().accuracy, personal_style: true } },
    replies: { 'GET wardrobe_v2/stat': reply },
  });
  await act(async () => {});
  expect(app.queryAllByText('ADD ITEM')).toHaveLength(invitation);
  expect(app.queryAllByText('View all')).toHaveLength(outfits);
  expect(app.backend.bodiesOf(looks)).toHaveLength(outfits);
});
