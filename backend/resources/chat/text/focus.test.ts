import { focusOf } from './focus';
import type { Meaning } from './meaning';

test.each<[typed: string, meaning: Meaning, said: string]>([
  // a question counts, with what "it" may be
  ['so no black?? i have like 10 black tshirts', 'different', 'so no black?'],
  ['is that wool? wool itches', 'details', 'is that wool?'],
  ['my feet are killing me do you have flat shoes', 'items', 'my feet are killing me, do you have flat shoes'],
  ['i have a blue skirt. what shoes go with it?', 'what with', 'i have a blue skirt, what shoes go with it?'],
  ['i found a tie, how do i tie it', 'knots', 'how do i tie tie'],
  // what others say, and the user doubts
  ['my mum says you cant wear navy with black. true?', 'together', 'can i wear navy with black?'],
  ['i heard tall women shouldnt wear heels', 'allowed', 'tall women shouldnt wear heels?'],
  ['i live in hoodies, is that so bad', 'allowed', 'is it ok if i live in hoodies?'],
  ['isnt silk hard to wash', 'care', 'is silk hard to wash'],
  // greetings, thanks and goodbyes are what they are
  ['Hello, I am 63. Where do I start?', 'basics', 'Hello, I am 63, Where do I start?'],
  ['cool thats it, thanks man', 'thanks', 'cool, thats it, thanks man'],
])('"%s" is taken for "%s"', (typed, meaning, said) => {
  const focus = focusOf(typed);
  expect([focus.meanings[0].meaning, focus.said]).toEqual([meaning, said]);
});
