import { talk } from '../testTalk';

const allWool = ['i need a winter coat', 'which of these are wool?'];

test.each([
  [allWool, /all of them/i],
  [['Show me boots', 'are these leather or suede'], /\d in leather.*\d in suede/],
  [['Show me boots', 'the second ones, leather or suede?'], /^(That’s )?leather/i],
  [['Show me coats', 'are they cashmere?'], /^None of these/],
  [['Show me coats', 'is the second one 100% wool'], /percent/],
  [['Show me coats', 'is the pink one lined'], /no pink ones/],
  [['do i have a sweater', 'is it wool?'], /only know it from the photo/],
  [['is my camel coat wool'], /only know it from the photo/],
  [['Show me boots', 'does the second pair take rain?'], /soaks|spray|shower/],
  [['Show me coats', 'is the first one wool?', 'and the third?'], /^Yes/],
  [['Show me loafers', 'which shop is the first one from'], /made by .* sold by/],
  [['how do i wash crepe'], /dryer/],
])('%j: how things are is told for those that are meant', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});

test('"which of these" shows those that are', async () => {
  const { items, prices } = await talk('Show me coats');
  const cheap = await talk('Show me coats', 'are any of them under 100?');
  expect(cheap.items).toEqual(items.filter((_, n) => prices[n] <= 100));
});

test.each([
  ['total for the first and the second pls'],
  ['how much is the first one', '+ the second'],
  ['how much is the first one', 'and the second?', 'together?'],
])('%j adds up', async (...texts) => {
  const { prices } = await talk('Show me coats');
  expect((await talk('Show me coats', ...texts)).text).toContain(`$${prices[0] + prices[1]}`);
});

test('what is asked about stands for its kind afterwards', async () => {
  const boots = ['Show me boots', 'ooh the third pair', 'Show me coats'];
  const { prices } = await talk('Show me boots');
  expect((await talk(...boots, 'how much were the boots again')).text).toContain(`$${prices[2]}`);
  expect((await talk(...boots, 'whats the difference between the chestnut and the 67 tobacco one')).text).toMatch(
    /chestnut.*tobacco/,
  );
});
