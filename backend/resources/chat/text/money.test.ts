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
