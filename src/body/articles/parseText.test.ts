import { parseText } from './parseText';

const picture = (number: number) => ({ type: 'image', number });
const text = (body: string) => ({ type: 'text', body });

test.each([
  [
    'Wear it.\n<img_1>\n<img_2>\n<b>Tip</b>\n<shop>',
    [text('Wear it.'), [picture(1), picture(2)], { type: 'boldText', body: 'Tip' }, { type: 'shop' }],
  ],
  ['<img_3>\nThen text', [[picture(3)], text('Then text')]],
  ['A line \n\nwith a picture <img_1><img_2>', [text('A line'), text('with a picture'), [picture(1), picture(2)]]],
  ['A < b >bold</b> <b>word</b>', [{ type: 'boldText', body: 'A bold word' }]],
  ['', []],
])('reads %j', (article, pieces) => expect(parseText(article)).toEqual(pieces));
