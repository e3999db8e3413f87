import { render } from '@testing-library/react-native';
import { parseChatMessage, removeIconsFromChatMessage } from './parseChatMessage';

test.each([
  [':hi: Hello! :hi:', ['👋 Hello! 👋'], ' Hello! '],
  ['[icon_outfits] Three more', ['Three more'], ' Three more'],
  ['Do it [icon_match] now', ['Do it [icon_match] now'], 'Do it  now'],
  ['[icon_style][icon_match] Both\nSecond line', ['Both', 'Second line'], ' Both\nSecond line'],
])('"%s" shows %j', (text, shown, sent) => {
  const { getByText } = render(parseChatMessage(text));
  for (const piece of shown) getByText(piece);
  expect(removeIconsFromChatMessage(text)).toBe(sent);
});
