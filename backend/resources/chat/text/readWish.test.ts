import { readWish } from './readWish';

/** What is wanted and what isn't, as "trousers, wide | skirt". */
function read(said: string) {
  const { wanted, unwanted } = readWish(said);
  return [wanted, ...unwanted].map((traits) => Object.values(traits).flat().join(', ')).join(' | ');
}

test.each([
  ['heels kill me', ' | heels'],
  ['a dress for dinner, but heels hurt', 'dress | heels'],
  ['skirts? no thanks', ' | skirt'],
  ['I like trousers more than skirts', 'trousers | skirt'],
  ['i prefer sneakers to heels', 'sneakers | heels'],
  ['i prefer jeans to work', 'jeans'],
  ['wool is too itchy for me', ' | wool'],
  ['no black near my face', ' | black, near your face'],
  ['no skirts, dresses or heels', ' | skirt, dress, heels'],
  ['no lipstick advice please', ''],
])('"%s" tells likes and dislikes', (said, meant) => {
  expect(read(said)).toBe(meant);
});

test.each([
  ['Not a dress I think. Or maybe yes, a long one', 'dress, long'],
  ['no dress. hmm, actually a dress would be nice', 'dress'],
  ['a skirt. no, trousers', 'trousers'],
  ['ok that green one. shoes?', 'shoes'],
  ['no heels, I mean no boots', ' | heels | boots'],
])('"%s": the last word counts', (said, meant) => {
  expect(read(said)).toBe(meant);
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
  expect(read(said)).toBe(meant);
});
