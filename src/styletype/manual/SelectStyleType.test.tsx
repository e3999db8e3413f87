import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import { navigationRef } from '@/navigation/navigate';
import { subscribeToErrors } from '@/state/events';
import { retrieveData } from '@/state/keyValue';
import SelectStyleType from './SelectStyleType';

async function open(account: Partial<Account> = {}) {
  const cb = jest.fn();
  const app = await renderApp(<SelectStyleType route={{ key: '', name: '', params: { cb } }} />, {
    account: { archetype_id: 38, ...account },
    screen: 'selectStyleType',
    replies: { 'PATCH profiles/me': makeAccount() },
  });
  const [own] = navigationRef.getRootState()!.routes;
  // so that there is a screen to go back to
  act(() => navigationRef.resetRoot({ index: 1, routes: [{ name: 'Root' }, { ...own, state: undefined }] }));
  const press = (role: 'radio' | 'button', name: string) =>
    act(async () => void fireEvent.press(app.getByRole(role, { name })));
  return { ...app, cb, press };
}

test('a new style type is reported only once it is saved; after a failure the screen stays open', async () => {
  const errors = jest.fn();
  const subscription = subscribeToErrors(errors);
  const { backend, cb, openScreen, press } = await open();
  backend.replies['PATCH profiles/me'] = 500;
  await press('radio', 'Gamine');
  await press('button', 'Save');
  expect([errors.mock.calls.length, cb.mock.calls.length, openScreen()?.name]).toEqual([1, 0, 'selectStyleType']);

  backend.replies['PATCH profiles/me'] = makeAccount({ archetype_id: 39 });
  await press('button', 'Save');
  expect(backend.bodiesOf('PATCH profiles/me').at(-1)).toEqual({ archetype_id: 39 });
  expect(cb.mock.calls).toEqual([[39]]);
  expect(openScreen()?.name).toBe('Root');
  expect(await retrieveData('QuizFinished')).toBe('true');
  subscription.unsubscribe();
});

test('the same style type is no change', async () => {
  const { cb, openScreen, press } = await open();
  await press('button', 'Save');
  expect(cb).not.toHaveBeenCalled();
  expect(openScreen()?.name).toBe('Root');
});

test('men choose from the types of men, and read about them', async () => {
  const { backend, press, findByText } = await open({ gender: 'MALE', archetype_id: 52 });
  await findByText(/Neat, bright and quick-witted/);
  await press('radio', 'Dramatic');
  await press('button', 'Save');
  expect(backend.bodiesOf('PATCH profiles/me')).toEqual([{ archetype_id: 53 }]);
});

test('if the user leaves while it is being saved, no screen closes afterwards', async () => {
  const { getByRole, openScreen } = await open();
  await act(async () => {
    fireEvent.press(getByRole('button', { name: 'Save' }));
    navigationRef.resetRoot({ index: 1, routes: [{ name: 'Root' }, { name: 'myStyleFormula' }] });
  });
  expect(openScreen()?.name).toBe('myStyleFormula');
});
