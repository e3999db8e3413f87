import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount, makeTask } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import { setCredentials } from '@/api/credentials';
import { navigationRef } from '@/navigation/navigate';
import { subscribeToErrors } from '@/state/events';
import { retrieveData } from '@/state/keyValue';
import ColorTypeChooseManual from './ColorTypeChooseManual';

jest.mock('@/device/photo', () => ({
  photoSize: async () => ({ width: 900, height: 1200 }),
  fitPhoto: async () => ({ uri: 'the portrait' }),
}));

async function open(account: Partial<Account> = {}) {
  const cb = jest.fn();
  const app = await renderApp(<ColorTypeChooseManual route={{ key: '', name: '', params: { cb } }} />, {
    account,
    screen: 'colorTypeChooseManual',
    replies: { 'PATCH profiles/me': makeAccount(), 'GET crm/tasks': { items: [makeTask({ task_id: 5 })] } },
  });
  const [own] = navigationRef.getRootState()!.routes;
  // so that there is a screen to go back to
  act(() => navigationRef.resetRoot({ index: 1, routes: [{ name: 'Root' }, { ...own, state: undefined }] }));
  await act(async () => {});
  const press = (role: 'radio' | 'button', name: string) =>
    act(async () => void fireEvent.press(app.getByRole(role, { name })));
  return { ...app, cb, press, saved: () => app.backend.bodiesOf('PATCH profiles/me') };
}

test('a new color type is reported only once it is saved', async () => {
  const errors = jest.fn();
  subscribeToErrors(errors);
  const app = await open({ favorite_ct_task_id: 7 });
  app.backend.replies['PATCH profiles/me'] = 500;
  await app.press('radio', 'Soft Summer');
  await app.press('button', 'Save');
  expect([errors.mock.calls.length, app.cb.mock.calls.length]).toEqual([1, 0]);
  expect(app.openScreen()?.name).toBe('colorTypeChooseManual');
  app.getByRole('radio', { name: 'Soft Summer', checked: true });

  app.backend.replies['PATCH profiles/me'] = makeAccount({ color_type_id: 34 });
  await app.press('button', 'Save');
  expect(app.saved().at(-1)).toEqual({ color_type_id: 34, favorite_ct_task_id: 7 });
  expect(app.cb.mock.calls).toEqual([[34]]);
  expect(app.openScreen()?.name).toBe('Root');
});

test('a color type isn’t reported if its user has signed out before it was saved', async () => {
  const app = await open();
  await app.press('radio', 'Soft Summer');
  const before = await retrieveData('chatTooltipActiveCases');
  await act(async () => {
    fireEvent.press(app.getByRole('button', { name: 'Save' }));
    setCredentials({});
  });
  expect(app.saved()).toHaveLength(1);
  expect([app.cb.mock.calls, await retrieveData('chatTooltipActiveCases')]).toEqual([[], before]);
});

test('the same color type is saved, but it is no change', async () => {
  const app = await open();
  await app.press('button', 'Save');
  expect(app.cb).not.toHaveBeenCalled();
  expect(app.openScreen()?.name).toBe('Root');
});

test.each([
  ['no favorite analysis gets the newest', { color_type_id: 30 }, { color_type_id: 34, favorite_ct_task_id: 5 }],
  ['never had a color type gets none', { color_type_id: null }, { color_type_id: 34 }],
])('a user who has %s', async (_, account, patch) => {
  const app = await open({ ...account, favorite_ct_task_id: null });
  await app.press('radio', 'Soft Summer');
  await app.press('button', 'Save');
  expect(app.saved()).toEqual([patch]);
});
