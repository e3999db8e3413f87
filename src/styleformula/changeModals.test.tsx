import { act, fireEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderApp } from 'testing/renderApp';
import { StagedExperiments } from '@/state/experiments';
import { ChangeColorTypeModal } from './ChangeColorTypeModal';
import { ChangeStyleTypeModal } from './ChangeStyleTypeModal';

beforeEach(() => jest.useFakeTimers());

function WithQuiz({ children }: { children: ReactElement }) {
  const quizStyleFormula = { value: true, isFetched: true };
  return <StagedExperiments value={{ quizStyleFormula }}>{children}</StagedExperiments>;
}

const handleChange = jest.fn();
const changeStyle = <ChangeStyleTypeModal handleChange={handleChange} />;
const changeColor = <ChangeColorTypeModal handleChange={handleChange} />;

test.each<[string, ReactElement, string, number, object]>([
  [
    'a new selfie and the quiz',
    changeStyle,
    'Retake your selfie and Style Quiz',
    501,
    { name: 'retakeSelfieAndQuiz', params: { openModalOnGoBack: true, handleATChanged: handleChange } },
  ],
  [
    'the quiz alone, in its experiment',
    <WithQuiz key="">{changeStyle}</WithQuiz>,
    'Retake Style Quiz',
    501,
    { name: 'quizStyleFormula', params: { handleChange } },
  ],
  [
    'the choice of a style type',
    changeStyle,
    'Select Manually',
    200,
    { name: 'selectStyleType', params: { openModalOnGoBack: true, cb: handleChange } },
  ],
  [
    'a new color analysis',
    changeColor,
    'Retake a selfie',
    0,
    { name: 'takePhotoInstruction', params: { colorAnalysis: true, onCTChange: handleChange } },
  ],
  [
    'the choice of a color type',
    changeColor,
    'Select Manually',
    0,
    { name: 'colorTypeChooseManual', params: { openModalOnGoBack: true, fromOnboarding: false, cb: handleChange } },
  ],
])('a card leads to %s', async (_, modal, text, ms, expected) => {
  const app = await renderApp(modal, { screen: 'services' });
  fireEvent.press(app.getAllByText(text)[0]);
  if (ms) await act(() => jest.advanceTimersByTimeAsync(ms - 1));
  expect(app.openScreen()?.name === 'services').toBe(ms > 0); // with `ms`, the sheet has to close first
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(app.openScreen()).toMatchObject(expected);
});

test('the onboarding has its own way to another selfie', async () => {
  const onRetakeSelfie = jest.fn();
  const app = await renderApp(<ChangeColorTypeModal onRetakeSelfie={onRetakeSelfie} />, { screen: 'onboarding' });
  fireEvent.press(app.getAllByText('Retake a selfie')[0]);
  expect(onRetakeSelfie).toHaveBeenCalledTimes(1);
  expect(app.openScreen()?.name).toBe('onboarding');
  fireEvent.press(app.getAllByText('Select Manually')[0]);
  expect(app.openScreen()).toMatchObject({ name: 'colorTypeChooseManual', params: { fromOnboarding: true } });
});
