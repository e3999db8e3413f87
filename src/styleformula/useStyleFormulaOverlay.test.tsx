import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { onBack } from '@/device/back';
import { setActiveTab } from '@/state/activeTab';
import { StagedExperiments } from '@/state/experiments';
import { useStyleFormulaOverlay } from './useStyleFormulaOverlay';

jest.mock('@/device/back', () => ({ onBack: jest.fn(() => () => {}) }));
beforeEach(() => AsyncStorage.clear());

const Home = () => useStyleFormulaOverlay();

/** Opens the home screen for a user in this group of the experiment, with this tab in front. */
async function open(group: string, activeTab: 'main' | 'catalog' = 'main') {
  function InGroup() {
    const newMainScreenV4 = { value: group, isFetched: true, isVariantA: group === 'a', isVariantB: group === 'b' };
    return (
      <StagedExperiments value={{ newMainScreenV4 }}>
        <Home />
      </StagedExperiments>
    );
  }
  const app = await renderApp(<InGroup />);
  await act(async () => setActiveTab(activeTab));
  const isShown = app.queryByText('Your Style Formula') !== null;
  return { ...app, isShown };
}

test.each([
  ['the cross', () => void fireEvent.press(screen.getByLabelText('Close'))],
  ["the phone's back button", () => void jest.mocked(onBack).mock.lastCall![0]()],
])('the style formula lies over the home screen until the user closes it by %s', async (_, close) => {
  const app = await open('b');
  expect(app.isShown).toBe(true);
  await act(async () => close());
  expect(app.queryByText('Your Style Formula')).toBeNull();
  app.unmount();
  expect((await open('b')).isShown).toBe(false);
});

test('leaving the home tab closes the overlay for good, and other users never see it', async () => {
  const other = await open('a');
  expect(other.isShown).toBe(false);
  other.unmount();
  (await open('b', 'catalog')).unmount();
  expect((await open('b')).isShown).toBe(false);
});
