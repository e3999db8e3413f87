import chatAdvice from '../../../content/chatAdvice.json';
import { adviceOn } from './advice';

const advice = Object.values(chatAdvice.topics).flat();

test('each way to ask for advice finds it', () => {
  const isFound = (ask: string, text: object) => [ask, `${ask}?`].some((said) => adviceOn(said)?.advice.text === text);
  const strays = advice.flatMap(({ ask, text }) => ask.filter((one) => !isFound(one, text)));
  expect(strays).toEqual([]);
});

test.each([
  ['oh and my mum always says you cant wear navy with black. true?', 'navy and black together'],
  ['fair enough, but isn’t wool terribly itchy?', 'does wool itch'],
  ['My granddaughter is getting married in June. What does a grandmother wear?', 'grandmother of the bride'],
  ['ok so do my bag and my shoes need to match?', 'must bag and shoes match'],
  ['I hate my hips, what kind of jeans should i wear', 'which jeans for big hips'],
  ['My daughter says I wear too much beige', 'too much beige'],
])('"%s" is about %j', (text, ask) => {
  const found = adviceOn(text);
  expect(found?.advice.ask).toContain(ask);
  expect(found?.likeness).toBeGreaterThan(0.75);
});

test.each([
  'my boss hates my boots',
  'my cat sleeps on my sweaters',
  'is a hat too much?',
  'how many ties does a man need?',
  'are black jeans ok for an interview?',
  'i have the gray ones from the suit',
  'what wine goes with fish?',
  'show me black boots',
])('"%s" is nothing that she has particular advice on', (text) => {
  expect(adviceOn(text)?.likeness ?? 0).toBeLessThan(0.72);
});
