import { act, fireEvent } from '@testing-library/react-native';
import { openScreens, pass, startTestApp } from '@/app/testApp';
import { initialLink, onLink } from '@/device/links';
import { inPhoneWindow } from '@/device/phoneWindow';
import { isIOS } from '@/device/platform';
import { showError } from '@/state/events';
import { isCovered } from '@/ui/inFront';
import { navigateByName, pushByName } from './navigate';

jest.mock('@/device/links');

let follow: (link: string) => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(initialLink).mockResolvedValue(null);
  jest.mocked(onLink).mockImplementation((listener) => {
    follow = listener;
    return () => {};
  });
});

const profile = 'profileTab > profileScreenV2';
/** The app fetches these only once per run. */
const replies = {
  'GET outside/remote_config': { wardrobe_challenge: 'true', adding_item_to_closet: 'true' },
};

test('the dialog of the style formula is gone once its link has led to the profile, and errors are told of there', async () => {
  const app = await startTestApp({ account: { sf_color: true, sf_shape: true }, replies });
  await act(async () => navigateByName('Root', { screen: 'catalogTab' }));
  await act(async () => navigateByName('newCatalogFlatList', { title: 'Shoes' }));
  await pass(500);
  fireEvent.press(app.getByLabelText('Color, Shape'));
  await pass(500);
  fireEvent.press(app.getByText(/profile section/i));
  await pass(2000);
  await act(async () => showError('Not saved'));
  await pass(500);
  expect([openScreens(), isCovered(), app.queryByText('Not saved') !== null]).toEqual([profile, false, true]);
});

test("a screen's own sheet does not lie over what an app link opens", async () => {
  const app = await startTestApp();
  await act(async () => navigateByName('myStyleFormula'));
  await pass(500);
  fireEvent.press(app.getByText(/how it works|how .*works/i));
  await pass(500);
  expect(isCovered()).toBe(true);
  await act(async () => follow('kivapp://promocodes'));
  await pass(2000);
  expect(isCovered()).toBe(false);
});

test('a picture that fills the screen does not cover what an app link opens', async () => {
  const slices_info = [{ url: 'https://a.example/a.jpg', width: 1, height: 1, title: 'middle' }];
  const article = {
    figure_problem_solution_id: 1,
    figure_problem_id: 1,
    article_text: '<img_1>',
    images: [{ image_number: 1, slices_info }],
  };
  const app = await startTestApp({ replies: { 'GET v2/handbooks/figure_problem_solutions': [article] } });
  await act(async () => navigateByName('figureRecommendations', { figure_problem_id: 1, title: 'Waist' }));
  await pass(500);
  fireEvent.press(app.getByLabelText('Waist 1'));
  await pass(500);
  const isOpen = () => app.queryByLabelText('Close', { includeHiddenElements: true }) !== null;
  expect(isOpen()).toBe(true);
  await act(async () => follow('kivapp://promocodes'));
  await pass(2000);
  expect(isOpen()).toBe(false);
});

test("a sheet that a link opens waits until the phone's own window has gone, or the user has touched the app", async () => {
  const app = await startTestApp({ replies });
  const openLink = async () => {
    await act(async () => follow('kivapp://wardrobe/wardrobeAddItem'));
    await pass(3000);
  };
  let closeWindow = () => {};
  void inPhoneWindow(() => new Promise<void>((done) => (closeWindow = done)));
  await openLink();
  expect(isCovered()).toBe(false);
  closeWindow();
  await pass(1000);
  expect(isCovered()).toBe(true);

  await act(async () => follow('kivapp://promocodes'));
  await pass(2000);
  void inPhoneWindow(() => new Promise(() => {}));
  await openLink();
  fireEvent(app.root, 'touchStart');
  await pass(1000);
  expect(isCovered()).toBe(true);
});

const onIPhones = isIOS ? test : test.skip; // no others have the challenge

onIPhones('the invitation to the closet challenge is gone once an app link has led to another tab', async () => {
  await startTestApp({ replies });
  await act(async () => navigateByName('Root', { screen: 'wardobeTab' }));
  await pass(2000);
  expect(isCovered()).toBe(true);
  await act(async () => follow('kivapp://profile'));
  await pass(3000);
  expect([openScreens(), isCovered()]).toEqual([profile, false]);
});

onIPhones('the invitation is gone, too, once two screens have opened at once', async () => {
  await startTestApp({ replies });
  await act(async () => navigateByName('Root', { screen: 'wardobeTab' }));
  await pass(2000);
  await act(async () => pushByName('wardrobeMyShots'));
  await act(async () => pushByName('wardrobeMyShots'));
  await pass(1000);
  expect(isCovered()).toBe(false);
});
