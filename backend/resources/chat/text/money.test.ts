import { pricesIn } from './money';

test.each([
  ['shoes around 120', 120],
  ['budget is like 120', 120],
  ['my budget’s about 80 bucks', 80],
  ['not over 150', 150],
  ['don’t wanna spend more than 90 on it', 90],
  ['between 50 and 100', 100],
  ['50-80 dollars', 80],
  ['over 200? forget it', 200],
  ['a bag, fifty tops', 50],
  ['boots for under a hundred', 100],
  ['two hundred and fifty is my limit', 250],
  ['$1,200 at most', 1200],
  ['i’m around 50 and need a coat', undefined],
  ['it’s about 30 degrees', undefined],
  ['be there around 8', undefined],
  ['up to 40 people', undefined],
  ['under 170 cm', undefined],
  ['for my dad’s 70th', undefined],
])('"%s" names a sum: %s', (said, most) => {
  expect(pricesIn(said).most).toBe(most);
});

test.each([
  'forget the 80 limit',
  'lol the 40 was just for the shoes',
  'the 150 was only for the bag. now a coat',
  'price doesn’t matter',
  'i don’t care what it costs',
  'money is no issue, it’s my best friend',
  'scrap the budget',
])('"%s" ends the limit', (said) => {
  expect(pricesIn(said)).toEqual({ isAny: true });
});

test.each([
  ['forget the 80, make it 120 max', { most: 120 }],
  ['forget the 2 days, it’s a week', {}],
  ['no more than 80', { most: 80 }],
  ['the 30 minutes were for the bus', {}],
])('"%s" sets another limit, or none', (said, prices) => {
  expect(pricesIn(said)).toEqual(prices);
});
