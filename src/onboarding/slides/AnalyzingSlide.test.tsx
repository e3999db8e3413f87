import { act, fireEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { detectedTypes } from '@/state/detectedTypes';
import { subscribeToErrors } from '@/state/events';
import { StagedExperiments } from '@/state/experiments';
import { AnalyzingSlide } from './AnalyzingSlide';

// React Native's own mock jumps to the end of every animation
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const stepMs = 250;
/**
 * A bar of average length: five stretches, each with a pause and one extra frame, and a step until the next bar begins.
 */
const barMs = 2500 + 5 * (125 + 20) + stepMs;

/** In steps, because React renders only between them. */
async function pass(ms: number) {
  for (let left = ms; left > 0; left -= stepMs) await act(() => jest.advanceTimersByTimeAsync(stepMs));
}

async function show({ patch = makeAccount(), hasFormula = false }: { patch?: object | number; hasFormula?: boolean }) {
  const onReady = jest.fn();
  function Page() {
    const [isCurrent, setIsCurrent] = useState(true);
    return (
      <StagedExperiments value={{ generatingFormulaLoader: { value: hasFormula, isFetched: true } }}>
        <Text onPress={() => setIsCurrent(!isCurrent)}>leave or return</Text>
        <AnalyzingSlide start={isCurrent} onReady={onReady} />
      </StagedExperiments>
    );
  }
  await detectedTypes.change(() => ({ detectedArchetypeId: 40, detectedColorTypeId: 30, detectedTaskId: 7 }));
  const app = await renderApp(<Page />, { replies: { 'PATCH profiles/me': patch } });
  return {
    ...app,
    onReady,
    percents: () => app.getAllByRole('progressbar').map((bar) => bar.props['aria-valuenow']),
    patches: () => app.backend.bodiesOf('PATCH profiles/me'),
  };
}

test.each([
  [false, 4],
  [true, 5],
])('with the formula %s, fills %i bars in turn, then saves what the selfie showed', async (hasFormula, count) => {
  const { percents, patches, onReady } = await show({ hasFormula });
  await pass(barMs + 1000);
  const [first, second, ...others] = percents();
  expect([first, second > 0 && second < 100, others.at(-1)]).toEqual([100, true, 0]);

  await pass(barMs * (count - 1));
  expect(percents()).toEqual(Array(count).fill(100));
  expect(onReady).toHaveBeenCalledTimes(1);
  expect(patches()).toEqual([
    {
      archetype_id: 40,
      color_type_id: 30,
      favorite_ct_task_id: 7,
      do_not_log_at_ct_change: true,
      sf_color: true,
      sf_fabric: true,
      sf_print: true,
      sf_shape: true,
    },
  ]);
});

test('leaving empties the bars; returning begins again with the first, even if that was never full', async () => {
  const { percents, getByText, onReady } = await show({});
  await pass(1500);
  expect(percents()[0]).toBeGreaterThan(0);
  fireEvent.press(getByText('leave or return'));
  await pass(barMs * 4);
  expect(percents()).toEqual([0, 0, 0, 0]);
  fireEvent.press(getByText('leave or return'));
  await pass(barMs * 4);
  expect(onReady).toHaveBeenCalledTimes(1);
});

test('a failed save shows an error, and the slide goes on once a save has worked', async () => {
  const errors = jest.fn();
  const subscription = subscribeToErrors(errors);
  const { backend, getByRole, onReady } = await show({ patch: 500 });
  await pass(barMs * 4);
  expect([errors.mock.calls.length, onReady.mock.calls.length]).toEqual([1, 0]);

  backend.replies['PATCH profiles/me'] = makeAccount();
  fireEvent.press(getByRole('button', { name: 'TRY AGAIN' }));
  await pass(100);
  expect(onReady).toHaveBeenCalledTimes(1);
  subscription.unsubscribe();
});
