import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { showDialog } from '@/device/dialog';
import { WardrobeSwitch } from './WardrobeSwitch';

jest.mock('@/device/dialog', () => ({ showDialog: jest.fn(), DialogHost: () => null }));

test('only who has no garments is asked to add some, not who has them still to come', async () => {
  async function pressWith(current_counts: Record<string, number>) {
    jest.mocked(showDialog).mockClear();
    const app = await renderApp(<WardrobeSwitch />, { replies: { 'GET wardrobe_v2/stat': { current_counts } } });
    await act(async () => fireEvent.press(app.getByRole('switch')));
    return jest.mocked(showDialog).mock.calls.length;
  }
  expect(await pressWith({})).toBe(1);
  expect(await pressWith({ '1': 12 })).toBe(0);
});
