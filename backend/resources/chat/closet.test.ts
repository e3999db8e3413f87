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
  [['What do I have in my wardrobe that I could still wear?'], /44 of your 45 things/, /./, 8],
  [['Is there anything I should throw out?'], /black skinny jeans/, /black|navy|denim/, 3],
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
    /sweater.* with the .*biker jacket/,
  ],
  [['Should I get rid of my old cardigan or keep it', 'Which? Keep or throw away'], /^(?!Good decision|From now on)/],
  [
    ['Show me ivory blouses', 'The ivory blouse is nice. Would it work with the spruce skirt and the biker jacket?'],
    /ivory.* blouse, the spruce .*jacket/i,
  ],
])('%j: the closet is understood as it was meant', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});

test.each([
  [['i sold my trench'], false],
  [['should i keep the trench', 'ok it goes'], false],
  [['i never wear the trench. it can go'], false],
  [['where can i sell my trench'], true],
  [['are trench coats out? i have one'], true],
  [['i dont need the trench any more, out with it', 'hm no wait, put it back'], true],
  [['ill give away the trench', 'no i’m keeping it'], true],
])('%j: own things go by a clear decision, and come back by another', async (texts, isLeft) => {
  const { own } = await talk(...texts, 'do i have a trench coat');
  expect(own.includes('sand coat')).toBe(isLeft);
});

test.each([
  [['hm show me a skirt then'], true],
  [['make it warmer'], true],
  [['which shoes with the olive trousers?'], true],
  [['something for a birthday dinner'], true],
  [['show me some new boots'], false],
  [['a skirt under 60'], false],
  [['do i have a belt?', 'yes look in the shops'], false],
])('"only my own clothes" holds until the user turns to the shops: %j', async (texts, isOwn) => {
  const { items } = await talk('outfit for work, no shopping please, only my own clothes', ...texts);
  expect(items.length === 0).toBe(isOwn);
});

test.each([
  [['Show me red dresses', 'do i own any of that?'], /dress/],
  [['outfit for a museum day', 'do i already own any of that?'], /./],
  [['which jeans do i have', 'ok the black ones can go', 'how many do i have now?'], /jeans/],
])('%j is about what the user sees or has named', async (texts, wanted) => {
  const { own } = await talk(...texts);
  expect([own.length > 0 && own.length < 7, own.filter((one) => !wanted.test(one))]).toEqual([true, []]);
});

test('"the jeans can go" lets the user say which', async () => {
  const texts = ['the jeans can go', 'the black ones'];
  expect((await talk(texts[0])).own).toHaveLength(3);
  expect((await talk(...texts, 'which jeans do i have')).own).toEqual(['chalk jeans', 'denim blue jeans']);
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
    /the color of the black skinny jeans is hard on your warm and earthy coloring/,
  ],
  [['An outfit from my own things for a graduation', 'Is that dressy enough?'], /outfit for a graduation\. Go ahead/],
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

test.each([
  ['add a dress for sunday lunch', 7, /dress/],
  ['put my denim shorts in too', 7, /cornflower shorts/],
  ['swap the jeans for a skirt', 6, /skirt/],
  ['only hand luggage', 5, /shoes|boots|sneakers/],
  ['do i need a jacket?', 1, /jacket|blazer/],
])('a packing list, then "%s": the rest of it stays', async (text, count, wanted) => {
  const { own } = await talk('What do I pack for the weekend?', text);
  expect([own.length, own.some((one) => wanted.test(one))]).toEqual([count, true]);
});

test.each([
  [['delete all black things from my closet'], []],
  [['delete all black things from my closet', 'no just the jeans'], ['black t-shirt']],
  [
    ['delete all black things from my closet', 'undo'],
    ['black t-shirt', 'black jeans'],
  ],
])('%j leaves the right black things', async (texts, left) => {
  expect((await talk(...texts, 'what do i have in black')).own).toEqual(left);
});

test('a packing list is kept, with what was added, until there is another one', async () => {
  const texts = ['What do I pack for the weekend?', 'add a dress and my black jeans', 'do i have a hat?'];
  const { own } = await talk(...texts, 'show me the packing list again');
  expect([own.length, own.some((one) => / dress/.test(one)), own.includes('black jeans')]).toEqual([8, true, true]);
  expect((await talk('pick 20 things from my closet for a capsule')).own).toHaveLength(20);
});

test.each([
  ['outfit for sport from my closet', /boots|coat|dress/],
  ['outfit for a funeral, only my own clothes', /jeans|shorts|sneakers/],
])('"%s" brings what comes closest, and nothing from the shops', async (text, wrong) => {
  const { text: said, outfits } = await talk(text);
  expect(said).toMatch(/comes closest/);
  expect([outfits.length > 0, outfits.filter((outfit) => /new /.test(`${outfit}`) || wrong.test(`${outfit}`))]).toEqual(
    [true, []],
  );
});

test.each([
  [['do i have anything twice?'], ['buttermilk shirt', 'white shirt']],
  [
    ['What should go?', 'The jeans can go', 'No. Blazer stays, jeans go.', 'what jeans are left'],
    ['chalk jeans', 'denim blue jeans'],
  ],
])('%j: sorting the closet', async (texts, own) => {
  expect((await talk(...texts)).own).toEqual(own);
});

test('in the cold, a trip needs no beach clothes', async () => {
  const { outfits } = await talk('we fly to oslo in january, outfits from my closet for the trip please');
  expect([outfits.length, outfits.filter((outfit) => /shorts|heels/.test(`${outfit}`))]).toEqual([3, []]);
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
