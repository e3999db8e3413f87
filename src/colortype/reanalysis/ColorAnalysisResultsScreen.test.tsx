import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount, makeTask } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { isIOS } from '@/device/platform';
import { navigationRef } from '@/navigation/navigate';
import { subscribeToErrors } from '@/state/events';
import { retrieveData } from '@/state/keyValue';
import type { NewColorsParams } from '../screens';
import ColorAnalysisResultsScreen from './ColorAnalysisResultsScreen';

jest.mock('@/device/photo', () => ({
  photoSize: async () => ({ width: 900, height: 1200 }),
  fitPhoto: async () => ({ uri: 'the portrait' }),
}));

const deepWinter = makeTask({ task_id: 1, color_type_id: 30 });
const trueAutumn = makeTask({ task_id: 2, color_type_id: 41 });

async function open(params: NewColorsParams) {
  const route = { key: '', name: '', params };
  const app = await renderApp(<ColorAnalysisResultsScreen route={route} />, { screen: 'colorAnalysisResults' });
  const [own] = navigationRef.getRootState()!.routes;
  // so that there is a screen to go back to
  act(() => navigationRef.resetRoot({ index: 1, routes: [{ name: 'Root' }, { ...own, state: undefined }] }));
  const press = async (name: string) => {
    await act(async () => void fireEvent.press(app.getByRole('button', { name })));
    await act(async () => {});
  };
  const events = async () =>
    (await app.reports()).filter(
      ({ service, name }) => service === 'productAnalytics' && name.endsWith('retake_selfie_done'),
    );
  return { ...app, press, events };
}

test('new colors are reported only after they have been saved, and only once', async () => {
  const onCTChange = jest.fn();
  const errors = jest.fn();
  subscribeToErrors(errors);
  const app = await open({ taskPair: [deepWinter, trueAutumn], onCTChange });
  const heard = async () => [
    errors.mock.calls.length,
    onCTChange.mock.calls.length,
    (await app.events()).length,
    await retrieveData('color_analysis_tip'),
    await retrieveData('chatTooltipActiveCases'),
  ];

  app.backend.replies['PATCH profiles/me'] = 500;
  await app.press('I love them');
  expect(await heard()).toEqual([1, 0, 0, null, null]);
  expect(app.openScreen()?.name).toBe('colorAnalysisResults');

  app.backend.replies['PATCH profiles/me'] = makeAccount({ color_type_id: 41, favorite_ct_task_id: 2 });
  await app.press('I love them');
  expect(await heard()).toEqual([1, 1, 1, 'true', expect.stringContaining('with_ct_change')]);
  expect(onCTChange).toHaveBeenCalledWith(41);
  expect(app.openScreen()?.name).toBe('Root');
  expect(app.backend.bodiesOf('PATCH profiles/me').at(-1)).toEqual({ color_type_id: 41, favorite_ct_task_id: 2 });
  expect((await app.events())[0].params).toMatchObject({
    prev_color_type: 'Deep Winter',
    new_color_type: 'True Autumn',
    color_type_changed: true,
  });
});

test('without the previous analysis, the former color type is the profile’s', async () => {
  const app = await open({ taskPair: [undefined, deepWinter] });
  app.backend.replies['PATCH profiles/me'] = makeAccount();
  await app.press('I love them');
  expect((await app.events())[0].params).toMatchObject({ prev_color_type: 'Deep Winter', color_type_changed: false });
});

test('while the colors are being saved, neither button does anything', async () => {
  const app = await open({ taskPair: [deepWinter, trueAutumn] });
  app.backend.replies['PATCH profiles/me'] = null;
  jest.useFakeTimers(); // otherwise the time limit of the request would keep the test running
  await app.press('I love them');
  await app.press('I love them');
  await app.press("I don't like them");
  expect(app.backend.bodiesOf('PATCH profiles/me')).toHaveLength(1);
  expect(app.openScreen()?.name).toBe('colorAnalysisResults');
});

test('users who don’t like the colors choose others by hand, and `onCTChange` is called with those', async () => {
  const onCTChange = () => {};
  const app = await open({ taskPair: [deepWinter, trueAutumn], onCTChange });
  await app.press("I don't like them");
  expect(app.openScreen()).toMatchObject({
    name: 'colorTypeChooseManual',
    params: {
      photoUri: isIOS ? 'the portrait' : trueAutumn.image_url,
      fromScreen: 'colorAnalysisResults',
      cb: onCTChange,
    },
  });
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([]);
});
