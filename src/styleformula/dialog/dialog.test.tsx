import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import { StyleFormulaModalContent } from './StyleFormulaModalContent';

const open = (account: Partial<Account>) => renderApp(<StyleFormulaModalContent />, { account });

test('one part always stays on, and nothing changes before "Apply"', async () => {
  const app = await open({ sf_color: true, sf_print: false, sf_fabric: false, sf_shape: false });
  const toggle = (name: string) => app.getByRole('switch', { name });
  expect(toggle('Color')).toBeDisabled();
  fireEvent.press(toggle('Print'));
  expect(toggle('Color')).toBeEnabled();
  fireEvent.press(toggle('Color'));
  expect(toggle('Print')).toBeDisabled();
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([]);

  await act(async () => fireEvent.press(app.getByRole('button', { name: 'Apply' })));
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([
    { sf_color: false, sf_print: true, sf_fabric: false, sf_shape: false },
  ]);
});

test('without a type, its parts lead to the selfie', async () => {
  const app = await open({ color_type_id: null, archetype_id: null, sf_shape: true });
  expect(app.getAllByRole('switch')).toHaveLength(1);
  fireEvent.press(app.getAllByRole('button', { name: 'Activate' })[0]);
  expect(app.openScreen()?.name).toBe('takePhotoInstructionNew');
});
