import { act } from '@testing-library/react-native';
import { makeAccount, makeTask } from 'testing/records';
import { openScreens, pass, startTestApp } from '@/app/testApp';
import { navigationRef } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import type { StyleTypeAnalysisScreenParams } from '../screens';

jest.mock('@/device/photo', () => ({
  ...jest.requireActual('@/device/photo'),
  fitPhoto: async () => ({ uri: 'fitted', width: 900, height: 1200 }),
  photoBlob: async () => new Blob(),
  photoSize: async () => ({ width: 900, height: 1200 }),
  convertImageToBase64: async () => '',
}));
jest.mock('@/ui/motion/nativeDriver', () => ({ useNativeDriver: false }));
jest.useFakeTimers();

const home = 'servicesTab > services';
const retakeData = { height: '170', shape: 0 };

/** Opens the analysis with a photo taken before, and waits until the bar is full. */
async function analyze(params: StyleTypeAnalysisScreenParams, account = {}) {
  const { backend } = await startTestApp({
    account,
    replies: {
      'GET file_upload_url/face_magic/jpg': { presigned_url: 'http://localhost/put', url: 'http://localhost/get' },
      'PUT put': {},
      'POST crm/tasks': { task_group_id: 1, tasks: [makeTask({ task_id: 7, archetype_id: 45, color_type_id: 33 })] },
      'PATCH profiles/me': makeAccount({ archetype_id: 45, color_type_id: 33 }),
    },
  });
  act(() => navigationRef.navigate(ScreenNames.styleTypeAnalysisScreen, { retryData: { photo: 'selfie' }, ...params }));
  for (let step = 0; step < 10; step++) await pass(500); // in steps, because React renders only between them
  const saved = backend.bodiesOf('PATCH profiles/me').filter((body) => 'color_type_id' in (body as object));
  return { saved };
}

test('the types are saved, then the flow goes on, and nothing of the analysis stays open', async () => {
  const onContinue = jest.fn();
  const { saved } = await analyze({ onContinue });
  expect(saved).toEqual([expect.objectContaining({ archetype_id: 45, color_type_id: 33, favorite_ct_task_id: 7 })]);
  expect(onContinue.mock.calls).toEqual([[]]);
  expect(openScreens()).toBe(home);
});

test.each<[string, StyleTypeAnalysisScreenParams, object, string]>([
  ['compares both style types', { retakeData }, {}, `${home} | styleTypeSelectResult`],
  ['closes where there is nothing to compare', { retakeData }, { archetype_id: null }, `${home} | onboarding`],
])('a retake %s, and leaves the profile alone', async (_, params, account, open) => {
  expect((await analyze(params, account)).saved).toEqual([]);
  expect(openScreens()).toBe(open);
});

test('a retake with the quiz hands its style type on', async () => {
  const onContinue = jest.fn();
  await analyze({ retakeData, newRetakeFlow: true, onContinue });
  expect(onContinue.mock.calls).toEqual([[45]]);
});
