import type { Traits } from '../wish/wish';
import { read } from './read';

const nameOf = ({ kind = [], shape = [], color = [], material = [], print = [] }: Traits) =>
  [...kind, ...shape, ...color, ...material, ...print].join(', ');

/** "No skirts or dresses" refuses two things, but "no black suit" one. */
const refusalsIn = (traits: Traits) => (Object.keys(traits).length > 1 ? nameOf(traits) : Object.values(traits)[0]);

/** What is wanted, then what isn't, as "trousers, wide | skirt". */
function wishIn(said: string) {
  const { wanted, unwanted } = read(said, []).now;
  return [nameOf(wanted), ...unwanted.flatMap(refusalsIn)].join(' | ');
}

test.each([
  ['heels kill me', ' | heels'],
  ['a dress for dinner, but heels hurt', 'dress | heels'],
  ['skirts? no thanks', ' | skirt'],
  ['I like trousers more than skirts', 'trousers | skirt'],
  ['i prefer sneakers to heels', 'sneakers | heels'],
  ['i prefer jeans to work', 'jeans'],
  ['wool is too itchy for me', ' | wool'],
  ['no black near my face', ' | near your face, black'],
  ['no skirts, dresses or heels', ' | skirt | dress | heels'],
  ['no lipstick advice please', ''],
  ['my mum has it in blue haha', ''],
  ['i broke my sandals last week, i need shoes', 'shoes'],
  ['you keep giving me skirts, i can’t wear skirts', ' | skirt | skirt'],
])('"%s" tells likes and dislikes', (said, meant) => {
  expect(wishIn(said)).toBe(meant);
});

test.each([
  ['Not a dress I think. Or maybe yes, a long one', 'dress, long'],
  ['no dress. hmm, actually a dress would be nice', 'dress'],
  ['a skirt. no, trousers', 'trousers | skirt'],
  ['ok that green one. shoes?', 'shoes'],
  ['no heels, I mean no boots', ' | heels | boots'],
])('"%s": the last word counts', (said, meant) => {
  expect(wishIn(said)).toBe(meant);
});

test.each([
  ['a dress, not so short', 'dress, knee-length'],
  ['something that covers my knees', 'knee-length'],
  ['im kinda short and need shoes', 'shoes'],
  ['im 1,92 and skinny', ''],
  ['a dress for short women', 'dress'],
  ['I have gray hair and short legs', ''],
  ['it’s short notice, but i need a suit', 'suit'],
])('"%s": a length is that of clothes', (said, meant) => {
  expect(wishIn(said)).toBe(meant);
});

test.each([
  ['which shoes go with my green skirt?', 'shoes', 'skirt, green'],
  ['a navy coat that works over the red dress', 'coat, navy', 'dress, red'],
  ['what belt with brown trousers', 'belt', 'trousers, brown'],
  ['my sister wore a red dress at hers', '', ''],
])('"%s" tells what is wanted from what it has to go with', (said, wanted, beside) => {
  expect([wishIn(said), nameOf(read(said, []).beside)]).toEqual([wanted, beside]);
});

test.each([
  ['I want to surprise my husband on our anniversary. 25 years!', false],
  ['my best friend is having a baby', false],
  ['i lost my favourite scarf', false],
  ['i lost my baby', true],
  ['my boyfriend locks me in', true],
  ['he hits me', true],
])('"%s" tells of distress: %s', (said, isDistress) => {
  expect(read(said, []).act === 'distress').toBe(isDistress);
});
