import { Oswald_300Light } from '@expo-google-fonts/oswald/300Light';
import { Oswald_400Regular } from '@expo-google-fonts/oswald/400Regular';
import { Oswald_500Medium } from '@expo-google-fonts/oswald/500Medium';
import { PlayfairDisplay_800ExtraBold } from '@expo-google-fonts/playfair-display/800ExtraBold';
import { PTSans_400Regular } from '@expo-google-fonts/pt-sans/400Regular';
import { PTSans_700Bold } from '@expo-google-fonts/pt-sans/700Bold';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { afterwards } from '@/general/timers';

/**
 * React Native turns "System" into a list of system fonts. Linux computers have none before Roboto, and look for each of
 * them at length, for every size of text.
 */
export const systemFont: string = /Linux/.test(navigator.platform) ? 'Roboto, sans-serif' : 'System';
export const serifFont = '"New York", ui-serif, Georgia, Roboto';

/**
 * A CSS rule for a font. Browsers download it only when a text uses it and it isn't installed, and show the text in
 * another font meanwhile.
 */
const rule = (family: string, weight: string, file: number, installedName = family) => `@font-face {
  font-family: "${family}"; font-weight: ${weight}; font-display: swap; src: local("${installedName}"), url("${file}")
}`;

// They must be rules of the page: a card to share is drawn with the page's rules, and wouldn't know fonts that were added
// by script alone. All at once, as the browser looks through its fonts anew after each.
document.head.appendChild(document.createElement('style')).textContent = [
  rule('Roboto', '400', Roboto_400Regular),
  rule('Roboto', '500', Roboto_500Medium, 'Roboto Medium'),
  rule('Roboto', '700', Roboto_700Bold, 'Roboto Bold'),
  rule('PT Sans', '400', PTSans_400Regular),
  rule('PT Sans', '700', PTSans_700Bold, 'PT Sans Bold'),
  rule('Oswald', '300', Oswald_300Light, 'Oswald Light'),
  rule('Oswald', '400', Oswald_400Regular),
  rule('Oswald', '500', Oswald_500Medium, 'Oswald Medium'),
  rule('Playfair Display', '800', PlayfairDisplay_800ExtraBold, 'Playfair Display ExtraBold'),
].join('\n');

const icons = require('../../assets/fonts/icomoon.ttf');
const glyphs = new FontFace('icomoon', `url("${icons}")`, { display: 'block' }); // no other font has them
document.fonts.add(glyphs);
// early, as the warning of a lost connection needs one of them
afterwards(() => void glyphs.load().catch(() => {}), 3000);
