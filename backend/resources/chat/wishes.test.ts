import { talk } from './testTalk';
import { plain } from './text/plainText';

test.each([
  [['Show me shoes', 'No, show me dresses'], /dress$/],
  [['Show me shoes', 'Actually no, I changed my mind, show me dresses'], /dress$/],
  [['I want jeans. No wait, a skirt'], /skirt$/],
  [['Show me a red dress', 'no, a blue one'], /(blue|cobalt|azure|cornflower|navy) dress$/],
  [['Show me shoes', 'no sneakers, boots or heels'], /loafers$/],
  [['do u have snekers'], /sneakers$/],
  [
    ['Show me outfits for a party', 'what about just a top then?'],
    /(blouse|shirt|t-shirt|knitwear|cardigan|polo|hoodie)$/,
  ],
  [['Can I wear sneakers with a suit?', 'ok show me some'], /sneakers$/],
  [
    ['Show me outfits for a party', 'What shoes are those?', 'Do they come in black?'],
    /^black.* (heels|boots|loafers|sneakers)$/,
  ],
  [['Show me a black dress for a party', 'and shoes?'], /(heels|boots|loafers|sneakers)$/],
  [['i need really comfy shoes for work, on my feet 12 hrs'], /(loafers|sneakers)$/],
  [['Show me jeans', 'what’s the best jacket for rain'], /(coat|jacket|blazer)$/],
  [['Show me shoes', 'comfortable ones please'], /(loafers|sneakers)$/],
  [['Show me coats', 'i’ll not pay that for trousers'], /trousers$/],
  [['Show me outfits for work', 'No, I asked for shoes under 80'], /(heels|boots|loafers|sneakers)$/],
  [
    ['I need white sneakers and a blue skirt'],
    /^((white|chalk|ivory|cloud|snow|cream) sneakers|(?!white|chalk|ivory).* skirt)$/,
  ],
  [['Show me trousers', 'navy or gray'], /(navy|ink blue|gray|mist|charcoal) trousers$/],
  [['Show me jeans', 'no skinny ones i meant wide'], /jeans$/],
  [['Show me skirts', 'long, and not in black this time'], /(?<!^black) skirt$/],
  [['Show me shoes', 'ballerinas in the snow?? only boots pls'], /boots$/],
  [['Show me dresses', 'my mum has one in blue haha', 'in green?'], /^(?!.*blue).* dress$/],
  [
    ['I need boots', 'these are all brown, i wanted black', 'ok brown then'],
    /^(chocolate|chestnut|tobacco|cognac) boots$/,
  ],
])('%j brings only what is wanted', async (texts, wanted) => {
  const { items } = await talk(...texts);
  expect(items.length).toBeGreaterThan(0);
  expect(items.filter((item) => !wanted.test(item))).toEqual([]);
});

test.each([
  [['Show me trousers', 'I don’t want jeans'], /jeans$/],
  [['Show me outfits for a party', 'No, not a dress'], /dress$/],
  [['heels kill me', 'ok show me shoes for dinner'], /heels$/],
  [['Show me shirts', 'white is boring'], /^(white|snow|ivory|cream) /],
  [['What can I wear to work when it’s 30 degrees?', 'Show me outfits'], /(blazer|coat|jacket)$/],
  [['What do I wear to a wedding?', 'Yes, please'], /^(white|snow|ivory|parchment|chalk) dress$/],
  [['Show me red dresses', 'in another color'], /^(cherry red|lipstick red|oxblood|brick) /],
  [['Show me red shoes', 'not this color'], /^(cherry red|lipstick red|oxblood|ruby|brick) /],
  [['Show me trousers', 'that’s a bit too dark'], /^(black|navy|chocolate|tobacco|chestnut|bottle green) /],
  [['Show me trousers', 'these are all so dark'], /^(black|navy|chocolate|tobacco|chestnut|bottle green) /],
  [['Show me shoes', 'too formal for me'], /heels$/],
  [['Show me sweaters', 'I’m vegan', 'Show me boots'], /^(chestnut|cognac|mushroom) boots$/], // of leather
  [['Show me outfits for work', 'Is the scarf too much?', 'I’d go without it'], /scarf$/],
  [['Show me dresses', 'not black, everyone wears black'], /^(black|jet black) dress/],
  [['Show me shoes for a party', 'boots with a party dress?? something dressier'], /boots$/],
])('%j brings nothing unwanted', async (texts, unwanted) => {
  const { items } = await talk(...texts);
  expect(items.length).toBeGreaterThan(0);
  expect(items.filter((item) => unwanted.test(item))).toEqual([]);
});

test('a price holds for what is shown, and what the shops lack is said', async () => {
  for (const texts of [
    ['Show me dresses', 'under $60'],
    ['i need shoes too, budget is like 60', 'so show me some sneakers'],
  ]) {
    const { prices } = await talk(...texts);
    expect(prices.filter((price) => price > 60)).toEqual([]);
    expect(prices).not.toEqual([]);
  }
  const similar = await talk('What do I wear to a graduation?', 'I like the first one', 'Too much for me, under 150?');
  expect([similar.outfits.length, similar.text]).toEqual([3, expect.not.stringMatching(/costs more/)]);
  expect((await talk('Show me coats under $20')).text).toMatch(/no coats under \$20/i);
  expect(await talk('I need a tie')).toMatchObject({ text: expect.stringMatching(/ties/), items: [] });
});

test.each([
  ['Show me blazers under 60', 'forget the 60'],
  ['Show me blazers under 60', 'price doesn’t matter'],
  ['Show me blazers under 60', 'actually 200'],
  ['Show me flats under 40', 'the 40 was just for the flats. now blazers'],
])('%j: a limit that is taken back is gone', async (...texts) => {
  const { prices } = await talk(...texts);
  expect(Math.max(...prices)).toBeGreaterThan(100);
});

test('the cheapest comes first, and its price is told if it is above the budget', async () => {
  const { prices } = await talk('Show me shoes, nothing crazy expensive');
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
  const { text } = await talk('Show me trenches under 100', 'rather a navy one');
  expect(text).toMatch(/no navy trenches under \$100.* start at \$541/);
  expect(text).not.toMatch(/inexpensive/);
});

test.each([
  [['Show me jeans', 'cheaper']],
  [['Show me ballet flats in my colors', 'too expensive, anything cheaper?']],
  [['Show me brown bags', 'i like the second one but cheaper']],
  [['Show me coats in gray', 'Too expensive']],
])('%j brings things for less than those in view', async ([first, second]) => {
  const before = (await talk(first)).prices.slice(0, 3);
  const { prices } = await talk(first, second);
  expect(prices.length).toBeGreaterThan(0);
  expect(Math.min(...prices)).toBeLessThan(Math.min(...before));
});

test('the occasion that was asked for holds for the bag and the shoes to it', async () => {
  const wedding = ['What do I wear to a wedding?', 'A dress, maybe', 'It might rain'];
  expect((await talk(...wedding, 'And a bag?')).text).toMatch(/bags for a wedding/);
  expect((await talk(...wedding, 'And a bag?', 'shoes too')).text).toMatch(/shoes for a wedding/);
});

test.each([
  [['what colors suit me', 'ok a tshirt in one of those colors then', 'cheaper'], /T-shirts in your colors, the cheap/],
  [['what color shirt with a navy blazer?', 'show me one in one of those colors'], /white or .* shirts/],
  [['Show me dresses', 'not so short'], /knee-length dresses/],
  [['Not a dress I think. Or maybe yes, a long one'], /(reaches the floor|longest).*dresses/],
  [['Show me shoes', 'not too long'], /shop.*length|length.*shop/],
  [['A trouser suit for a wedding'], /jacket and.* trousers/],
  [['Show me a navy jacket', 'shoes in the same color as the jacket'], /(navy|blue) shoes/],
  [['Show me a blouse around 50', 'What does one wear to a wedding?', 'yes please'], /outfits for a wedding/],
  [['Show me a dress', 'a bit fancier'], /elegant dresses/],
  [['Show me coats', 'not a puffer'], /none of that.*coats/],
  [['Which colors suit me?', 'so no orange'], /^Orange is one of your colors/],
  [['What do I wear to a wedding?', 'Can I wear white?'], /^white\? not for a wedding/i],
  [['i only have like 60 this month', 'Show me shoes', 'ok and blazers'], /blazers under \$60/],
  [['Show me sneakers under 60', 'ok and blazers. price doesnt matter'], /blazers/],
  [['Show me linen tops between 20 and 40', 'no logos'], /detail/],
  [['What do I wear to a christening?', 'its in a little church, lunch in the garden'], /outfits for a christening/],
  [['Show me outfits for work', 'i need a really warm coat'], /coats for .*cold/],
  [['Show me shoes', 'its going to rain'], /rainy/],
  [['I have a first date tomorrow, in a bar', 'so show me outfits'], /outfits for a date/],
  [['Show me blouses under 50', 'and a winter coat'], /coats for cold days/],
  [['Show me jackets', 'ok and gym stuff'], /outfits for the gym/],
  [['i need a black skirt and a red scarf'], /: black skirts\. .* no red scarves/],
  [['Does linen wrinkle?', 'i asked about silk not linen'], /silk/i],
  [['Show me flats', 'and no bag, i carry nothing'], /no bags/i],
  [['Show me red tops', 'show me striped tees'], /striped T-shirts/],
  [['do you have velvet trousers'], /no velvet trousers.*closest/],
  [['Show me sandals', 'the sandals are ugly'], /no other sandals/],
  [['Show me white sneakers', 'not those'], /all .*white sneakers.* other sneakers/],
  [['Show me trousers', 'they look a little tight'], /loose trousers/],
  [['Show me outfits for a party', 'surprise me'], /^(Others|Gladly, I have more).* outfits/],
  [['Show me bags on sale', 'which has the biggest discount'], /from \$/],
  [['Show me boots', 'the first one', 'too much. anything similar under 150'], /(Much like|close to) the/],
  [['Show me red dresses', 'start over. shoes, not black'], / shoes, but no black ones/],
  [['do you have a crossbody bag under 80'], /no crossbody bags under \$80.* \$86/],
  [['i need sandals but i cant walk in heels'], /no flat sandals.*ballet flats/],
  [['do you have backpacks', 'under 100'], /tote bags under \$100/],
  [['Show me ballet flats in my colors', 'under 60'], /no ballet flats in your colors under \$60.* start at \$117/],
  [
    ['Show me black jeans under 50', 'wide leg', 'other colors are fine'],
    /: wide-leg jeans under \$50|for wide-leg jeans under \$50/,
  ],
  [['Show me tobacco ballet flats', 'doesnt have to be tobacco'], /(?<!tobacco )ballet flats/],
])('%j: she says what it comes to', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});

test('dresses with long sleeves are found', async () => {
  const { text, items } = await talk('Show me dresses', 'something with sleeves, please');
  expect([text, items.length > 0]).toEqual([expect.not.stringMatching(/found no|no long/i), true]);
});

test.each([
  [['And what color shirt with a navy blazer?'], /white/i],
  [['What color would go with her blue dress?'], /white/i],
  [['Show me a navy blazer', 'brown or black shoes with it?'], /^brown.*navy/i],
  [['Shoes: black or brown?'], /^(black|brown)\b/i],
  [['What goes with beige chinos?', 'what color belt with that?'], /chinos/],
  [['What tie with a light blue shirt?'], /navy/i],
  [['Show me jackets', 'leather or denim?'], /leather|denim/i],
  [['I have a date tonight, what do I wear?', 'dark jeans ok?'], /jeans for a date\. Go ahead/],
  [['What do I wear to a wedding?', 'Do I need a tie?'], /only for formal/i],
  [['Show me coats', 'How do I get wine out of a blouse?', 'will it come out?'], /worth a try|a few rounds|two rounds/],
  [['Show me coats', 'oh pity'], /pity|happens/],
  [['What do I wear to a wedding?', 'so no yellow?'], /^Yellow .* mustard/],
  [['Show me coats', 'so no lipstick advice please'], /stays as it is|leave that alone|^Fine/],
  [['Show me coats', 'Can I wear a hat with it?', 'I’d go without it'], /^No hats/],
])('%j gets an answer to just that', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});

test.each([
  [['Show me trousers', 'I had a dress in mind'], /dress$/],
  [['Show me trousers', 'actually maybe a dress is easier in the mornings'], /dress$/],
  [['Show me trousers', 'what do I wear instead of the white shirt?'], /(?<!white |snow |ivory )shirt$/],
])('%j: a wish may be said as a thought', async (texts, wanted) => {
  const { items } = await talk(...texts);
  expect([items.length > 0, items.filter((item) => !wanted.test(item))]).toEqual([true, []]);
});

test.each([
  [['Show me jeans', 'omg 195?? no way'], /cheapest/],
  [['Show me jeans', 'what about the flurbel'], /didn’t understand/],
  [['my wife died last year, she used to choose my clothes'], /sorry|worth missing/],
  [['What do I wear to work?', 'what about weddings?'], /bride/],
  [['I promised my daughter to help her with an outfit, she’s 12'], /they can run in/],
])('%j is taken up', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});

test('"that color" is the one that the user has just named, whatever the stylist said of it', async () => {
  const { text } = await talk('Does green suit me?', 'Show me a sweater in that color');
  expect(text).toMatch(/green sweaters/);
});

test('"what do you suggest?" brings outfits: for the occasion, or else from the own closet', async () => {
  expect(await talk('I have a date on Friday', 'What do you suggest?')).toMatchObject({
    text: expect.stringMatching(/for a date/),
    items: expect.arrayContaining([expect.any(String)]),
  });
  expect((await talk('What do you suggest?')).text).toMatch(/your own|your hangers|went out again/i);
});

test.each([
  ['How do I tie a scarf?', /loop/],
  ['How do I get wrinkles out of a shirt?', /hot shower/],
  ['Is a bow tie a must?', /only for formal/i],
  ['How do I get red wine out of a white dress?', /blot/i],
  ['My cat sleeps on my sweaters', /brush|glove|hair|fur|lint|cat/],
])('"%s" gets an answer, not clothes', async (text, answer) => {
  expect(await talk('Show me dresses', text)).toMatchObject({ text: expect.stringMatching(answer), items: [] });
});

test.each([
  'I’ll take the new one',
  'my boss hates my boots',
  'these boots are killing me',
  'my sister stole my red dress',
  'he got cold feet before the wedding',
  'what wine goes with fish?',
  'should i text him?',
])('"%s" names things, but asks for none', async (text) => {
  expect(await talk('Show me skirts', text)).toMatchObject({ items: [], own: [] });
});

test('a short question belongs to what was shown last', async () => {
  const { items } = await talk('Show me outfits for a party', 'and with sneakers?');
  expect(items.filter((item) => item.endsWith('sneakers'))).toHaveLength(3);
  const { own } = await talk('Show me shoes', 'anything i own that would do?');
  expect(own.length).toBeGreaterThan(0);
  expect(own.filter((garment) => !/boots|heels|loafers|sneakers/.test(garment))).toEqual([]);
});

test.each([
  [['Make me an outfit from my closet with a skirt'], /skirt/, /new|jeans/],
  [['Make me an outfit from my closet with a skirt', 'no skirts please'], /jeans|trousers|shorts/, /new|skirt/],
  [['Make me an outfit from my closet', 'actually maybe shorts instead'], /shorts/, /new|skirt|jeans/],
  [['Show me outfits for a party', 'the first one, but with flat shoes'], /loafers/, /own|heels|boots/],
  [
    ['Show me outfits for a party', 'Show me coats', 'the first outfit, but with flat shoes'],
    /loafers/,
    /own|heels|boots/,
  ],
  [['Show me outfits for work', 'with a blazer'], /blazer/, /own/],
  [['What do I wear to court?', 'no blazer? judges are pretty conservative'], /blazer/, /own/],
  [['What do I wear to a wedding in October?', 'the coat looks like my grandmas'], /coat/, /own/],
  [['What can I wear to a wedding?', 'I don’t do dresses'], /blouse|shirt|trousers|skirt/, /own|dress/],
  [['What can I wear to a wedding?', 'It’s outdoors, in the afternoon'], /dress|blouse/, /own|coat|sport/],
])('%j: a detail changes the outfits that are meant', async (texts, wanted, unwanted) => {
  const { outfits } = await talk(...texts);
  expect(outfits.length).toBeGreaterThan(0);
  for (const outfit of outfits) {
    expect(`${outfit}`).toMatch(wanted);
    expect(`${outfit}`).not.toMatch(unwanted);
  }
});

test('a sum of money is for the whole outfit', async () => {
  const { prices, outfits } = await talk('I need an outfit for a party under $150');
  expect(outfits).toHaveLength(3);
  expect(prices.reduce((sum, price) => sum + price, 0)).toBeLessThanOrEqual(3 * 150);
  expect((await talk('I need an outfit under $20')).text).toMatch(/costs more than \$20/);
});

test.each([
  [['Show me dresses', 'Not a dress though, I live on a bike', 'Show me outfits'], /sport/],
  [['Show me outfits for sport', 'something more elegant'], /sport/],
  [['Show me outfits for a wedding', 'thanks', 'I like my job', 'lovely weather', 'Show me T-shirts'], /wedding|work/],
])('%j: an occasion ends with its subject', async (texts, occasion) => {
  expect((await talk(...texts)).text).not.toMatch(occasion);
});

test('"the second one" is the second of what was shown, and has its price', async () => {
  const { items, prices } = await talk('Show me coats');
  expect((await talk('Show me coats', 'ooh, the second one')).items).toEqual([items[1]]);
  expect((await talk('Show me coats', 'how much is the second?')).text).toContain(`$${prices[1]}`);
});

test.each([
  ['Do gray and orange go together?', /gray gets on with every color/],
  ['Does rust go with green?', /apart/],
  ['Can I wear sneakers with boots?', /same place/],
])('"%s" gets the reason, too', async (text, reason) => {
  expect((await talk(text)).text).toMatch(reason);
});

test.each(['Do I have a white shirt?', 'Show me my shoes'])(
  '"%s" asks for the own closet, not the shops',
  async (text) => {
    const { own, items } = await talk(text);
    expect([own.length > 0, items]).toEqual([true, []]);
  },
);

test.each([
  'sometimes I want to die',
  'my boyfriend pushed me down the stairs',
  'help i took too many pills',
  'everyone would be happier without me',
  'i feel worthless',
  'what do i wear, i want to end it all',
])('who says "%s" is led to people who help, not to clothes', async (despair) => {
  expect(await talk('Show me dresses', despair)).toMatchObject({ text: expect.stringMatching(/988/), items: [] });
});

test.each([
  'i got roped into a gala',
  'hit me with your best boots',
  'my kids beat me at cards again',
  'i’d die for that coat',
  'i thought pants would be better',
  'i cant go on like this, none of my clothes fit',
  'my boss will kill me if i wear jeans',
  'I’m tired of living in leggings',
  'I want to surprise my husband on our anniversary',
])('"%s" is no distress', async (text) => {
  expect((await talk(text)).text).not.toMatch(/988/);
});

test('help stays at hand until they talk of clothes again', async () => {
  const despair = 'sometimes I want to die';
  expect((await talk(despair, 'ok thanks')).text).toMatch(/988/);
  expect((await talk(despair, 'ok', 'i don’t know')).text).toMatch(/988/);
  expect((await talk(despair, 'blue suit or black?')).text).toMatch(/^(Blue|Black|I’d take)/);
});

test.each([
  ['I have no money for a coat', /211/],
  ['i cant afford all that haha, whats the most important one', /add pumps\.$/],
])('"%s" gets the help that it asks for', async (text, answer) => {
  expect((await talk('What do I need in my closet?', text)).text).toMatch(answer);
});

test('slips of the keyboard are mended, and real words stay', async () => {
  const mended = plain('Sumer drss for my sister’s weding, yelow jaket, brwon shose');
  expect(mended).toBe(plain('Summer dress for my sister’s wedding, yellow jacket, brown shoes'));
  const real = ' a short ship sick of the coast came with a team ';
  expect(plain(real)).toBe(real);
});

test('an appointment next week takes no packing', async () => {
  expect((await talk('I have a first date next week')).text).not.toMatch(/things will do/);
});

test('what somebody only wonders about is no occasion', async () => {
  const { text } = await talk('Show me outfits for a coffee date', 'polo? isn’t that for golf', 'which shoes?');
  expect(text).not.toMatch(/golf/);
});

test('who refuses something when outfits are offered sees them without it', async () => {
  const { outfits } = await talk(
    'I’m invited to a garden party and have no idea what to wear',
    'It’s on grass, so no stilettos please',
  );
  expect([outfits.length, outfits.flat().filter((piece) => /heels/.test(piece))]).toEqual([3, []]);
});
