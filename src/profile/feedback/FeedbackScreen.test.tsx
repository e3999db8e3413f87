import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { settings } from '@/settings';
import FeedbackScreen from './FeedbackScreen';

jest.mock('@/device/dialog', () => ({ showDialog: jest.fn(), DialogHost: () => null }));
afterEach(() => Object.assign(settings, { developerCode: '' }));

async function write(content: string, feedback: object | number | null = {}) {
  const app = await renderApp(<FeedbackScreen />, { screen: 'feedback', replies: { 'POST feedback': feedback } });
  const field = app.getByPlaceholderText('Your feedback');
  fireEvent.changeText(field, content);
  const send = () => act(async () => fireEvent.press(app.getByRole('button', { name: 'SEND FEEDBACK' })));
  await send();
  return { ...app, field, send, sent: () => app.backend.bodiesOf('POST feedback') };
}

test('users are thanked only once their feedback has arrived', async () => {
  const app = await write('More shoes', 500);
  app.getByRole('alert');
  expect(app.field.props.value).toBe('More shoes');
  app.backend.replies['POST feedback'] = {};
  await app.send();
  app.getByText('Thank you for your feedback!');
});

test('feedback that fails after its page has closed is sent again: nobody else could', async () => {
  jest.useFakeTimers();
  const app = await write('More shoes', null);
  app.unmount();
  app.backend.replies['POST feedback'] = {};
  await jest.advanceTimersByTimeAsync(30_000);
  expect(app.sent()).toHaveLength(2);
  jest.useRealTimers();
});

test('the developer code is not sent but turns the developer mode on; without one no text does', async () => {
  Object.assign(settings, { developerCode: 'Ab12Cd34Ef' });
  const app = await write('Ab12Cd34Ef');
  expect([app.store.getState().developerMode, app.sent()]).toEqual([true, []]);
  app.unmount();

  const other = await write('ab12cd34ef');
  expect([other.store.getState().developerMode, other.sent().length]).toEqual([true, 1]);
});
