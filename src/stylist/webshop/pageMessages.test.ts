import { readMessage } from './pageMessages';

const check = (picture: string) => JSON.stringify(`Suits me image URL: ${picture}`);

test.each([
  [
    check('https://shop.example/a "b".jpg?????b?????https://shop.example/1'),
    { wish: 'check', imageUrl: 'https://shop.example/a "b".jpg', imageId: 'b?????https://shop.example/1' },
  ],
  [JSON.stringify('Inject script: '), { wish: 'redraw' }],
  [JSON.stringify('Liked items in Webview: a'), null],
  [check('file:///data/photos/portrait.jpg?????b'), null],
  [check(''), null],
  ['Suits me image URL: https://shop.example/a.jpg', null],
  ['{"toString": 1}', null],
])('%s', (data, message) => expect(readMessage(data)).toEqual(message));
