import { colorNames } from '../../content/catalog';
import chatWords from '../../content/chatWords.json';
import colorTexts from '../../content/colorTexts.json';
import { talk } from './testTalk';

/** Ann is a True Autumn, and a triangle. */

test.each([
  [['is black ok for me?'], /^Black .*too cool/],
  [['white? i thought white isn’t my color'], /^White .*ivory/],
  [['so no orange?'], /^Orange is one of your colors/],
  [['does mustard suit me', 'and mauve?'], /^Mauve .*too cool/],
  [['which is closer to my colors, turquoise or teal?'], /^Teal suits you better than turquoise/],
  [['i bought a petrol dress, was that a mistake'], /^Petrol is one of your colors/],
  [['show me coats', 'is the second one a good color for me?'], /one of your colors|too \w+ for you/],
  [['is petrol blue or green?'], /^Petrol is a very dark mix of blue and green/],
  [['what’s the difference between rust and brick'], /^Rust is .* and brick is/],
  [['can i wear pastels?'], /apricot/],
  [['gray or lemon for me?'], /^Neither gray nor lemon/],
  [['my friend is a winter, would sienna look good on her?'], /^Sienna is too warm for a True Winter/],
  [['do white sneakers suit me'], /any color is fine|Only near your face/],
  [['show me outfits for work', 'isn’t the first one too much brown?'], /It’s a lot of brown: the tobacco .* blazer/],
  [['do rust and olive go together?'], /both among your colors|both yours|both are among/],
])('%j: she judges the very color that is meant', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});

test.each([
  [['which colors should i stay away from?'], /black/],
  [['what are my colors', 'and which ones don’t suit me?'], /black/],
  [['what are my colors', 'i don’t think i’m an autumn'], /right|check|photo/],
  [['i don’t think i’m a triangle, my shoulders are wider than my hips'], /inverted triangle.*Body Type/],
  [['does navy suit me', 'why not?'], /warm and earthy, and navy is a cool color/],
  [['does olive suit me', 'why?'], /warm and earthy/],
  [['are skinny jeans ok for my shape?'], /hips/],
  [['is a wrap dress good with a big bust?'], /chest/],
  [['whats my best neutral'], /chocolate, camel/],
  [['i look ill in ochre'], /leave ochre out|don’t like yourself in ochre/],
])('%j is about what she knows of the user', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});

test('she can tell what every color looks like', () => {
  const names = new Set([...colorNames, ...Object.keys(chatWords.colors)]);
  expect([...names].filter((name) => !(name in colorTexts))).toEqual([]);
});
