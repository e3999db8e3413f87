import { talk } from '../testTalk';

test.each([
  ['does linen wrinkle', 'hey, ok so does linen really wrinkle, thanks'],
  ['how do i wash a hoodie', 'what’s the best way to wash a hoodie?'],
  ['is it ok to wear fur', 'i’m 45 and is it ok to wear fur'],
  ['what should i throw out', 'which of my things should i get rid of'],
  ['what do i wear to a wedding', 'what should i wear to a wedding'],
  ['hats don’t suit me', 'hmm hats don’t suit me tho'],
  ['coffee stain', 'Coffee stain?'],
])('%j and %j get the same answer', async (usual, other) => {
  expect(await talk(other)).toEqual(await talk(usual));
});

test.each(['no i’ll go back to the dress', 'hmm no i’ll take the dress', 'wait i do want a dress'])(
  '%j wants a dress',
  async (text) => {
    const { items } = await talk('show me a dress', 'a skirt instead', text);
    expect([items.length > 0, items.filter((item) => !/dress/.test(item))]).toEqual([true, []]);
  },
);

test.each([
  [['what should my husband wear to a wedding'], /suit/],
  [['what do i do here'], /outfits together/],
  [['is gray bad near my face'], /near your face/],
  [['what can i wear with my jeans'], /jeans, you have/],
  [['show me trousers', 'i dont wear heels, my knees'], /no heels/i],
  [['what size should i take, i am usually a 16'], /sizes/],
])('%j is understood', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});
