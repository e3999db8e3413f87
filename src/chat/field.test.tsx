import { act, fireEvent } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { renderApp } from 'testing/renderApp';
import { notFetched, StagedExperiments } from '@/state/experiments';
import ChatDemoScreen from './demo/ChatDemoScreen';
import ChatScreen from './view/ChatScreen';

jest.useFakeTimers();

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const screens = { AIStylistChat: ChatScreen, AIStylistChatDemo: ChatDemoScreen };

async function openChat(screen: keyof typeof screens) {
  const Screen = screens[screen];
  const withPairs = { chatCompositePrompts: { ...notFetched.chatCompositePrompts, value: true } };
  const app = await renderApp(
    <StagedExperiments value={withPairs}>
      <Screen route={{ key: '', name: '', params: undefined }} />
    </StagedExperiments>,
    {
      screen,
      replies: {
        'GET ai_chat/messages': { messages: [] },
        'POST ai_chat/messages': { messages: [] },
        'GET ai_chat/example_queries': [['Help me pack for', 'the beach']],
      },
    },
  );
  await pass(3000);
  const field = app.getByPlaceholderText('Ask me any Style question');
  return { ...app, field, sent: () => app.backend.bodiesOf('POST ai_chat/messages') };
}

test.each(['AIStylistChat', 'AIStylistChatDemo'] as const)(
  'what is sent is what the phone has made of the last word, and the field is empty: %s',
  async (screen) => {
    const { field, sent, getByLabelText } = await openChat(screen);
    // iPhones correct the last word when the field loses the focus, and report that like typing
    const { blur, isFocused } = (TextInput as unknown as { prototype: TextInput }).prototype;
    jest.mocked(isFocused).mockReturnValueOnce(true);
    jest.mocked(blur).mockImplementationOnce(() => {
      setTimeout(() => act(() => void fireEvent.changeText(field, 'What suits my jacket')), 10);
      setTimeout(() => act(() => void fireEvent(field, 'blur')), 11);
    });
    fireEvent(field, 'focus');
    fireEvent.changeText(field, 'What suits my jaket');
    fireEvent.press(getByLabelText('Send'));
    await pass(1000);
    expect(field.props.value).toBe('');
    expect(sent()).toMatchObject([{ text: 'What suits my jacket' }]);
  },
);

test('a question in two halves is sent as the field shows it', async () => {
  const { field, sent, getByLabelText, getAllByText } = await openChat('AIStylistChat');
  fireEvent.press(getAllByText(/^Help me pack for/)[0]);
  fireEvent(field, 'focus');
  fireEvent.press(getByLabelText('Send'));
  await pass(1000);
  expect(sent()).toMatchObject([{ text: 'Help me pack for the beach' }]);
});
