import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { makeTask } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { StagedExperiments } from '@/state/experiments';
import { useFinishAnalysis } from './useFinishAnalysis';

const [on, off] = [true, false].map((value) => ({ value, isFetched: true }));

test.each([
  ['saves the types at its end', off, []],
  ['that tells a story has no such end: they are saved at once', on, [45]],
])('in the experiment an onboarding %s', async (_, onboardingStoryTelling, saved) => {
  let save: ReturnType<typeof useFinishAnalysis>['save'];
  function Analysis() {
    save = useFinishAnalysis({ onGiveUp() {}, onHandOver() {} }).save;
    return null;
  }
  const app = await renderApp(
    <StagedExperiments value={{ onboardingV13: on, onboardingStoryTelling }}>
      <Analysis />
    </StagedExperiments>,
    { screen: 'onboarding' },
  );
  await act(async () => save(makeTask({ task_id: 7, archetype_id: 45, color_type_id: 33 })));
  const patches = app.backend.bodiesOf('PATCH profiles/me') as { archetype_id?: number }[];
  expect(patches.flatMap(({ archetype_id }) => archetype_id ?? [])).toEqual(saved);
  const isKept = (await AsyncStorage.getItem('detectedTypes'))?.includes('"detectedTaskId":7') ?? false;
  // stored on the phone, because the app may be closed before the onboarding's end
  expect(isKept).toBe(saved.length === 0);
  await AsyncStorage.clear();
});
