import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { clearStorage } from '@/state/keyValue';
import { type StyleFilters, useStyleFormulaContext } from './useStyleFormulaContext';

const off = { sf_color: false, sf_print: false, sf_fabric: false, sf_shape: false };

/** Shows which switches are on. Each press applies the next entry of `presses`. */
function Switches({ presses }: { presses: Partial<StyleFilters>[] }) {
  const { styleFilters, setStyleFormulaFilters, isStyleFormulaActive } = useStyleFormulaContext();
  const on = Object.entries(styleFilters).flatMap(([name, isOn]) => (isOn ? [name] : []));
  return (
    <Text onPress={() => void setStyleFormulaFilters(presses.shift()!)}>
      {on.join()} {isStyleFormulaActive ? 'active' : 'idle'}
    </Text>
  );
}

const shown = async (presses: Partial<StyleFilters>[], patch: object | number) => {
  const replies = { 'PATCH profiles/me': patch };
  const app = await renderApp(<Switches presses={presses} />, { account: off, replies });
  const press = () => fireEvent.press(app.getByText(/active|idle/));
  return { ...app, press, text: () => app.getByText(/active|idle/).props.children.join('') };
};

beforeEach(clearStorage);

test('the wardrobe alone makes no style formula', async () => {
  const app = await shown([{ wardrobe: true }], 500);
  app.press();
  await act(async () => {});
  expect(app.text()).toBe('wardrobe idle');
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([]);
});

test('a switch turns at once and turns back when it can’t be saved', async () => {
  const saved = makeAccount({ ...off, sf_color: true });
  const app = await shown([{ color: true }, { print: true }], saved);
  app.press();
  expect(app.text()).toBe('color active');
  await act(async () => {});
  app.backend.replies['PATCH profiles/me'] = 500;
  app.press();
  expect(app.text()).toBe('color,print active');
  await act(async () => {});
  expect(app.text()).toBe('color active');
});

test('a switch whose save fails is saved with the next one', async () => {
  const profile = { ...off };
  const app = await shown([{ color: true }, { print: true }], (patch: object) => {
    const isFirst = app.backend.bodiesOf('PATCH profiles/me').length === 1;
    return isFirst ? 500 : makeAccount(Object.assign(profile, patch));
  });
  app.press();
  app.press();
  await waitFor(() => expect(profile).toMatchObject({ sf_color: true, sf_print: true }));
  expect(app.text()).toBe('color,print active');
});
