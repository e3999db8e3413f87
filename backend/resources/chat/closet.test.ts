import { talk, talkAs } from './testTalk';

test.each([
  [['Show me wide trousers', 'What would I wear on top?'], /t-shirt|shirt|blouse|polo|knitwear|cardigan|hoodie/],
  [['Show me a navy blazer', 'and what under it?'], /t-shirt|shirt|blouse|polo|knitwear|cardigan|hoodie/],
  [['And a rain jacket? Do I own one?', 'Show me some then, not too expensive'], /coat|jacket/],
  [['Show me a dress', 'If it’s chilly, what do I throw over it?'], /coat|jacket|blazer/],
])('%j brings only what is worn there, also from the shops', async (texts, wanted) => {
  const { items, own } = await talk(...texts);
  expect([items.length > 0, [...items, ...own].filter((item) => !wanted.test(item))]).toEqual([true, []]);
});

test.each([
  [['Which of my tops would go with jeans?'], /jeans/, /t-shirt|shirt|blouse|knitwear|cardigan|hoodie/, 5],
  [['What do I have in my wardrobe that I could still wear?'], /43 of your 45 things/, /./, 8],
  [['Is there anything I should throw out?'], /black skinny jeans/, /jeans|earrings/, 2],
  [['Which of my coats is the warmest?'], /camel wrap coat/, /camel coat/, 1],
  [['Do I have shoes for a wedding?'], /penny loafers/, /loafers|heels|boots/, 4],
  [['My sister gets married in June', 'Do I have a scarf for that?'], /but that’s made for cold days/, /scarf/, 1],
  [['Do I have anything that goes with a gray blazer?'], /^I’d wear .* with the .*gray .*blazer/, /./, 5],
  [
    ['Show me gray jeans', 'What top with it?', 'From my own clothes, I mean'],
    /gray/,
    /t-shirt|shirt|cardigan|blouse|knit/,
    5,
  ],
  [['I have so many jeans, how many is too many?'], /black skinny jeans/, /black jeans/, 1],
  [
    ['Compare the camel coat and the trench'],
    /^Warmer: the camel wrap coat. Better in the rain: the sand trench coat/,
    /coat/,
    2,
  ],
  [['Which of my jeans for the weekend?', 'Something darker'], /black skinny jeans/, /(black|blue) jeans/, 2],
  [['Do I already have a jacket that would work for the trip?'], /biker jacket/, /jacket|blazer/, 4],
  [['How many brown shoes do I have?'], /^Four: /, /boots|loafers|heels/, 4],
  [['What color is my coat again?'], /camel wrap coat/, /coat/, 2],
  [['Which of my things are colorful?'], /\d+ bright things/, /^(?!.*(white|gray|black|navy))/, 20],
  [
    ['Outfits from my own clothes', 'What shoes would go with the first one?'],
    /with that outfit/,
    /boots|loafers|sneakers|heels/,
    5,
  ],
  [['Do I have a warm coat?', 'OK then with a cardigan under it'], /camel long cardigan/, /cardigan/, 1],
])('%j names the best of the own things, and shows no more', async (texts, answer, wanted, most) => {
  const { text, own, items } = await talk(...texts);
  expect([text, items]).toEqual([expect.stringMatching(answer), []]);
  expect([own.length > 0 && own.length <= most, own.filter((garment) => !wanted.test(garment))]).toEqual([true, []]);
});

test.each([
  [['What do I pack for 4 days in Rome in July?', 'And if it rains?'], /sand trench coat/],
  [['I never wear my camel chinos', 'OK away with them. Which tops do I have?'], /^(?!.*chinos).*tops/],
  [['What goes with black jeans?', 'I didn’t say throw out the black tee, I was only asking'], /stays/],
  [['Outfits from my own clothes', 'Which of them is the cheapest?'], /^(?!.*\$0)/],
  [['Outfits from my own clothes', 'I love the second one', 'How much is it all together?'], /^(?!.*\$0)/],
  [['Make me a look with the black jeans and the rust blouse, from my own clothes'], /black skinny jeans and .*rust/],
  [['Which dresses do I have?', 'The sienna one! What shoes do I have for that?'], /with the sienna/i],
  [
    ['Show me a biker jacket', 'And which blouse or sweater of mine goes underneath?'],
    /^With the biker jacket.*sweater/,
  ],
  [['Should I get rid of my old cardigan or keep it', 'Which? Keep or throw away'], /^(?!Good decision|From now on)/],
  [
    ['Show me ivory blouses', 'The ivory blouse is nice. Would it work with the spruce skirt and the biker jacket?'],
    /ivory.* blouse, the spruce .*jacket/i,
  ],
])('%j: the closet is understood as it was meant', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});

test('"what can I wear with it from my closet" puts outfits around that very thing', async () => {
  const { outfits, items } = await talk('Show me a navy trench', 'What can I wear with it from my own closet?');
  expect(outfits).toHaveLength(3);
  expect(items).toEqual(['navy coat', 'navy coat', 'navy coat']);
  const named = await talk('I bought a rust blazer, what can I do with it?', 'From my closet, please');
  expect(named.text).toMatch(/outfits around the rust blazer/);
  const { items: added } = await talkAs('bob')('Do I have jeans?', 'What can I wear with them from my closet?');
  expect(added.length).toBeGreaterThan(0);
});

test.each([
  [['Which jeans do I have?', 'How can I style them?']],
  [['Show me outfits with my own trousers', 'What else could I wear with those trousers?']],
  [['Show me navy pumps', 'What of mine would I wear it with?']],
  [['Outfits from my own clothes', 'Not with jeans', 'Ok actually jeans would be fine, show me']],
])('%j is answered with the own things', async (texts) => {
  const { outfits, own, items } = await talk(...texts);
  expect([outfits.length === 3 || own.length > 2, items]).toEqual([true, []]);
});

test.each([
  [
    ['Which of my things should I let go of?', 'Why not?'],
    /the color of the black skinny jeans does little for a True Autumn/,
  ],
  [
    ['An outfit from my own things for a graduation', 'Is that dressy enough?'],
    /wrap dress for a graduation\. Go ahead/,
  ],
  [['At work I wear white all day so in my free time I want some color'], /bright outfits for the weekend/],
  [['What is missing in my wardrobe?', 'What would be the one thing to buy?'], /I’d add pumps\.$/],
  [['Can I wear white to a garden party?'], /^White for a garden party/],
  [['Can I wear white to a wedding?'], /Not for a wedding/],
  [['We’re in Norway for a week, what do I pack?', 'how many sweaters do I take?'], /\bone\b.*\btwo\b/i],
  [['Do wide trousers work if you’re short?'], /^They work if the waist is high/],
  [['Do wide trousers make me look shorter?'], /if the waist is high.* longer, not shorter/],
  [
    ['I haven’t worn my blazer for ages, how can I wear it without looking like the office?'],
    /relaxed .*jeans, a plain tee/,
  ],
])('%j is answered in its own sense', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});

test('the whole outfit is one around the thing that they see, and in the rain it has a trench', async () => {
  const { items } = await talk('Show me a navy blazer', 'Can you show me the whole outfit?');
  expect(items.filter((item) => item === 'navy blazer')).toHaveLength(3);
  const { outfits } = await talk('Make me an outfit from my own clothes', 'It’s supposed to rain');
  expect(outfits.map((outfit) => outfit.includes('own coat'))).toEqual([true, true, true]);
});

test('who has nothing for an occasion gets all of it from the shops, and learns what the least of it costs', async () => {
  const asked = ['Do I have anything for a funeral?'];
  const { text, outfits } = await talkAs('bob')(...asked);
  expect([text, outfits.filter((outfit) => /jeans|joggers/.test(`${outfit}`))]).toEqual([
    expect.stringMatching(/nothing for that yet/),
    [],
  ]);
  expect((await talkAs('bob')(...asked, 'What do I need to buy for it?')).text).toMatch(/^Only this: .* \$\d+ in all/);
});

test('"which is cheaper?" compares what was just named, or else what was shown', async () => {
  const prices = /^(White: from \$\d+\. Gray|Gray: from \$\d+\. White): from \$\d+\.$/;
  expect((await talk('Show me sneakers', 'White or gray?', 'Which is cheaper?')).text).toMatch(prices);
  const own = ['Make me an outfit from my own clothes', 'Which sneakers?', 'White or gray?', 'Which is cheaper?'];
  expect((await talk(...own)).text).toMatch(prices);
  const coats = await talk('Show me coats');
  expect((await talk('Show me coats', 'Which one is the cheapest?')).prices).toEqual([Math.min(...coats.prices)]);
});

test('several days get a few things that all go together, the own ones first', async () => {
  const weekend = ['We are away for the weekend, what do I pack?'];
  const { text, own, items } = await talk(...weekend);
  expect([text, own.length, items]).toEqual([expect.stringMatching(/weekend, six things.* four outfits/), 6, []]);
  expect((await talk(...weekend, 'Hm, can you do it with fewer pieces?')).own).toHaveLength(5);
  const evening = await talk(...weekend, 'There is a dinner on Saturday, too');
  expect(evening.own).toEqual([...own, expect.stringMatching(/ dress$/)]);
  expect(evening.text).toMatch(new RegExp(`the ${evening.own.at(-1)!.replace(' ', ' .*')}`));
  expect((await talk(...weekend, 'It’ll rain')).own).toContain('sand coat');
  const { outfits } = await talk(...weekend, 'Show me the outfits');
  expect(new Set(outfits.map(String)).size).toBeGreaterThan(2);
  const week = await talkAs('bob')('And what do I wear for the rest of the week?');
  expect([week.own.length, week.items.length]).toEqual([2, 3]);
});
