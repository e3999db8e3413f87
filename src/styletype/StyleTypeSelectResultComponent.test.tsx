import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import { subscribeToErrors } from '@/state/events';
import { StyleTypeSelectResultComponent } from './StyleTypeSelectResultComponent';

const dramatic = 40;
const natural = 41;
const height = { height: 177, body_measurements: { height: 177 } };

async function compare(detectedArchetypeId: number, account: Partial<Account> = {}) {
  const heard = { onContinue: jest.fn(), handleATChanged: jest.fn() };
  const app = await renderApp(
    <StyleTypeSelectResultComponent
      detectedArchetypeId={detectedArchetypeId}
      retakeData={{ height: '5.10', shape: 0 }}
      {...heard}
    />,
    { account: { archetype_id: dramatic, ...account }, replies: { 'PATCH profiles/me': makeAccount() } },
  );
  const save = () => act(async () => void fireEvent.press(app.getByRole('button', { name: 'Save' })));
  return { ...app, ...heard, save, saved: () => app.backend.bodiesOf('PATCH profiles/me') };
}

test('the found style type is saved with what the retake asked for', async () => {
  const { save, saved, handleATChanged, onContinue } = await compare(natural);
  await save();
  expect(saved()).toEqual([{ archetype_id: natural, figure_type_id: 4, ...height }]);
  expect(handleATChanged.mock.calls).toEqual([[natural]]);
  expect(onContinue).toHaveBeenCalledTimes(1);
});

test('users who keep their style type keep height and body type, too, and no change is reported', async () => {
  const { getByRole, save, saved, handleATChanged, onContinue } = await compare(natural);
  fireEvent.press(getByRole('radio', { name: 'Dramatic' }));
  await save();
  expect(saved()).toEqual([{ archetype_id: dramatic }]);
  expect(handleATChanged).not.toHaveBeenCalled();
  expect(onContinue).toHaveBeenCalledTimes(1);
});

test('the user is told if the style type is still the same', async () => {
  const { getByText, save, saved } = await compare(dramatic);
  getByText('Your Style Type remains the same');
  await save();
  expect(saved()).toEqual([{ archetype_id: dramatic, figure_type_id: 4, ...height }]);
});

test('a choice that can’t be saved stays selected, and an error shows', async () => {
  const errors = jest.fn();
  const subscription = subscribeToErrors(errors);
  const { backend, save, handleATChanged, onContinue } = await compare(natural);
  backend.replies['PATCH profiles/me'] = 500;
  await save();
  expect(errors).toHaveBeenCalledTimes(1);
  expect([handleATChanged, onContinue].flatMap(({ mock }) => mock.calls)).toEqual([]);
  backend.replies['PATCH profiles/me'] = makeAccount();
  await save();
  expect(onContinue).toHaveBeenCalledTimes(1);
  subscription.unsubscribe();
});

test('men compare types of men', async () => {
  const { getByText } = await compare(54, { gender: 'MALE', archetype_id: 53 });
  getByText('Dramatic');
  getByText('Natural');
});
