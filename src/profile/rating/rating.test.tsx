import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { askForReview } from '@/device/storeReview';
import { navigateByName } from '@/navigation/navigate';
import { useAskToRate } from '../useAskToRate';

jest.mock('@/device/storeReview', () => ({ askForReview: jest.fn() }));

const feedback = 'POST feedback';
const groupChat = 'POST outside/chat_bot/sendMessage';
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function Host({ hasReason }: { hasReason: boolean }) {
  useAskToRate(hasReason);
  return null;
}

async function open({ hasReason = true, email = 'ann@example.com' as string | null } = {}) {
  jest.useFakeTimers();
  const app = await renderApp(<Host hasReason={hasReason} />, {
    account: { email },
    screen: 'services',
    replies: { [feedback]: {}, [groupChat]: { ok: true } },
  });
  const press = async (name: string) => {
    fireEvent.press(app.getByRole('button', { name }));
    await pass(0);
  };
  const isAsked = () => app.queryByText(/enjoying/) !== null;
  return { ...app, press, isAsked };
}
beforeEach(() => AsyncStorage.clear());

test('users with a reason to like the app are asked once, and five stars lead to the store', async () => {
  const app = await open();
  await pass(600);
  expect(app.isAsked()).toBe(true);
  expect(await AsyncStorage.getItem('AskRate.alreadyShowed')).toBe('true');
  await app.press('5/5');
  expect(askForReview).toHaveBeenCalledTimes(1);
  app.unmount();

  const again = await open();
  await pass(600);
  expect(again.isAsked()).toBe(false);
});

test('nobody is asked without a reason or on another screen', async () => {
  const app = await open({ hasReason: false });
  await pass(600);
  expect(app.isAsked()).toBe(false);
  app.unmount();

  const left = await open();
  await pass(400);
  act(() => navigateByName('contacts'));
  await pass(600);
  expect(left.isAsked()).toBe(false);
});

test('feedback stays until it has arrived, and arrives once', async () => {
  const app = await open({ email: null });
  await pass(600);
  await app.press('3/5');
  fireEvent.changeText(app.getByPlaceholderText('Give us your feedback'), 'More shoes');
  fireEvent.changeText(app.getByPlaceholderText('Email'), 'ann@example.com');
  app.backend.replies[groupChat] = { ok: false };
  await app.press('continue');
  expect(app.getByPlaceholderText('Give us your feedback').props.value).toBe('More shoes');
  app.getByRole('alert');

  app.backend.replies[groupChat] = { ok: true };
  await app.press('continue');
  app.getByRole('button', { name: 'Got it' });
  expect(app.backend.bodiesOf(feedback)).toEqual([
    { content: 'More shoes', email: 'ann@example.com', is_contact_requested: true },
  ]);
});
