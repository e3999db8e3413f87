import { layPageOut, openKeyboard, roomBelow } from 'testing/keyboard';
import { renderApp } from 'testing/renderApp';
import ChatDemoScreen from './demo/ChatDemoScreen';
import ChatScreen from './view/ChatScreen';

test.each([
  ['AIStylistChat', ChatScreen],
  ['AIStylistChatDemo', ChatDemoScreen],
] as const)('the field in which one writes to the stylist stands on the keyboard: %s', async (screen, Screen) => {
  layPageOut(778);
  const app = await renderApp(<Screen route={{ key: '', name: '', params: undefined }} />, {
    screen,
    replies: { 'GET ai_chat/messages': { messages: [] } },
  });
  await openKeyboard();
  expect(roomBelow(app.getByPlaceholderText('Ask me any Style question'))).toBe(266);
});
