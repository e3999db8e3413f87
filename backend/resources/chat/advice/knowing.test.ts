import { talk } from '../testTalk';

test.each([
  [['Show me linen shirts', 'do they wrinkle?'], /linen/i],
  [['Show me jeans', 'do they stretch?', 'which shape is best for me?'], /straight leg/],
  [['Show me wool cardigans', 'thanks. how do i wash that?'], /cold/i],
  [['Are wide pants bad if you’re short?', 'what length should they be then?'], /floor/],
  [['What about lipstick?', 'too red for me i think'], /rose|berry/],
])('%j: what isn’t named was named before, or shown', async (texts, answer) => {
  const { text, items } = await talk(...texts);
  expect([text, items]).toEqual([expect.stringMatching(answer), []]);
});

test.each([
  [['Which coat is good for a pear shape?', 'show me some then'], /coat$/],
  [['How do I hide my tummy in a dress?', 'yes please'], /dress$/],
  [['heels kill my feet, any alternatives?'], /loafers$/],
  [['Does linen wrinkle?', 'show me some'], /./],
])('%j shows what the advice is about', async (texts, wanted) => {
  const { items } = await talk(...texts);
  expect([items.length > 0, items.filter((item) => !wanted.test(item))]).toEqual([true, []]);
});

test.each([
  [['How many sweaters do I have?'], /count|\d/],
  [['Show me black boots'], /boots/],
  [['I have a date on Friday', 'can you put something together?'], /outfits/],
])('%j wants no advice', async (texts, answer) => {
  const { text, items, own, outfits } = await talk(...texts);
  expect([text, items.length + own.length + outfits.length > 0]).toEqual([expect.stringMatching(answer), true]);
});
