import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { crashReports } from '@/device/crashReports';
import { makeLook } from '@/looks/testData';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import ExperienceUniqueOnlineShopping from './ExperienceUniqueOnlineShopping';
import KivLoaderScreen from './KivLoaderScreen';
import { StyleCourseCards } from './StyleCourseCards';
import StyleCourseOutfits from './StyleCourseOutfits';

jest.mock('@/device/resizePhoto', () => ({ resizePhoto: async (photo: string) => photo }));

const steps = ['guide_match', 'guide_how_to_style', 'guide_wardrobe', 'guide_chat'];
const titles = [/Explore if/, /Learn how/, /Pair your/, /Have a session/];
const screens = ['styleCourseExplore', 'discoverOutfitIdeas', 'discoverNewStyleIdeas', 'AIStylistChat'];

const open = (done: number) =>
  renderApp(<StyleCourseCards />, {
    replies: { 'GET profiles/me/guide_state': Object.fromEntries(steps.slice(0, done).map((step) => [step, true])) },
  });

test.each([0, 1, 2, 3])('after %i steps only the next one can be taken', async (done) => {
  const events = jest.spyOn(KivAnalytics, 'sendEvent');
  const app = await open(done);
  const next = titles.filter((name) => app.queryByRole('button', { name }));
  expect(next).toEqual([titles[done]]);
  fireEvent.press(app.getByRole('button', { name: titles[done] }));
  expect(app.openScreen()?.name).toBe(screens[done]);
  expect(events).toHaveBeenCalledWith('course_task_start', { taskName: steps[done] });
});

test('a step that couldn’t be saved goes out again by itself', async () => {
  jest.useFakeTimers();
  const app = await renderApp(<ExperienceUniqueOnlineShopping />, { replies: { 'PATCH profiles/me': 500 } });
  fireEvent.press(app.getByRole('button', { name: "Let's do it" }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  app.backend.replies['PATCH profiles/me'] = makeAccount();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  const step = { settings: { guide_shopping: true } };
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([step, step]);
  jest.useRealTimers();
});

test('users who have finished the course are congratulated until they close the card', async () => {
  const app = await open(4);
  await app.findByText(/Congratulations/);
  fireEvent.press(app.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(app.queryByText(/Congratulations/)).toBeNull());
});

test('the outfits of the course are there to judge the style, not to open or share', async () => {
  const app = await renderApp(<StyleCourseOutfits />, {
    account: { archetype_id: 40, color_type_id: 30 },
    replies: { 'GET v3/profiles/me/looks': { items: [makeLook()], total_count: 1 } },
    screen: 'styleCourseOutfits',
  });
  await app.findByRole('button', { name: 'DISLIKE' });
  expect(app.queryByRole('button', { name: /outfit|share/i })).toBeNull();
});

test('a garment that the backend fails to find is reported, and the photo can be taken again', async () => {
  const report = jest.spyOn(crashReports, 'message').mockImplementation(() => {});
  const route = { key: '', name: '', params: { photo: 'file:///tee.jpg' } };
  const app = await renderApp(<KivLoaderScreen route={route} />, {
    replies: { 'GET file_upload_url/style_course/jpg': 500 },
    screen: 'kivLoaderScreen',
  });
  await waitFor(() => expect(app.openScreen()?.name).toBe('clothesDetectionErrorScreen'));
  expect(report).toHaveBeenCalledWith('Error posting one to many shots', { error: 'processing error' });
});
