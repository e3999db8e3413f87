import { talk } from './testTalk';

test.each([
  ['do I need a bag? do i have sneakers', [/carry/, /white court sneakers/]],
  ['can i wash silk at home, and do i have a white shirt', [/silk|wash|hand/i, /white classic shirt/]],
  ['is black ok for a wedding? what shoes', [/wedding/, /shoes|black/]],
])('"%s" has two questions, and an answer to each', async (text, answers) => {
  const { said } = await talk(text);
  expect(said.length).toBeGreaterThanOrEqual(answers.length);
  for (const answer of answers) expect(said).toContainEqual(expect.stringMatching(answer));
});

test.each(['then which shoes? do i have some', 'what’s my shape, can you tell?', 'do I have a shirt, a white one?'])(
  '"%s" is one question',
  async (text) => {
    expect((await talk(text)).said).toHaveLength(1);
  },
);

test.each([
  // beside others
  [['What do I wear to the office?', 'is it weird if everyone else is in jeans'], /smarter/],
  [['everyone there wears suits, am i underdressed in chinos?'], /too relaxed|step up/],
  [['am I overdressed in a blazer if the office is super casual?'], /smarter/],
  // what is worn under something, or as a small touch
  [['Is a rust scarf ok for a funeral?'], /small/],
  [['Can I wear a white shirt to a funeral?'], /dark/],
  [['Can I wear a white dress to a wedding?'], /not for a wedding/i],
  // the thing that the talk is about
  [['Are jeans ok for a wedding?', 'and for a barbecue?'], /barbecue/],
  [['Are jeans ok for a wedding?', 'what about a blazer'], /blazers.*wedding|wedding.*blazers/i],
  [['rust in court hmm. isn’t that too loud?'], /rust for court/i],
  // of several things, the one that isn't right
  [['blazer, jeans and white sneakers. ok for court?'], /neater.*(jeans|sneakers)|(jeans|sneakers).*neater/],
  [['I’m invited to a wedding', 'tights or no tights?'], /bare legs/],
  [['my husband hates my wide jeans. is he right'], /opinion|rules|try/],
])('%j gets a verdict on just that', async (texts, verdict) => {
  expect((await talk(...texts)).text).toMatch(verdict);
});

test('what a text advises depends on the material of the garment that the talk is about', async () => {
  const { text } = await talk('Do I have Chelsea boots?', 'will they survive the rain?');
  expect(text).toMatch(/leather/i);
});

test.each([
  ['heels on grass?', /depends.*thin heel/],
  ['is a silk blouse ok? i’ll be holding the baby', /rather not|without/],
  ['is a cotton shirt ok with a toddler', /washes out/],
  ['i stand 6 hours and my feet swell. boots or loafers?', /^(?:I’d take )?loafers/i],
  ['are my chelsea boots ok for a muddy field', /brushes off/],
  ['can i cycle to work in a pencil skirt', /knees need room/],
  ['does a roll neck work with broad shoulders', /shoulders look even wider/],
  ['is a white dress ok for a wedding on the lawn', /not for a wedding/i],
  ['is the blazer ok if i get a nosebleed', /can’t tell|don’t know/],
])('"%s" is answered for that condition', async (text, answer) => {
  expect((await talk(text)).text).toMatch(answer);
});

test.each([
  [['heels on grass?', 'are my loafers better'], /loafers.*flat soles/],
  [['are suede boots ok for a muddy field', 'and a cotton coat?'], /washes out/],
  [['is a silk blouse ok', 'i mean the baby will be sick on it'], /milk/],
  [['does a roll neck work with broad shoulders', 'and a v neck?'], /shoulders/],
])('after %j, the condition still holds', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});
