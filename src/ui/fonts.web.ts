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

const { sheet } = document.head.appendChild(document.createElement('style'));

/**
 * Registers a font by a CSS rule. Browsers download it only when a text uses it and it isn't installed, and show the
 * text in another font meanwhile. It must be a rule of the page: a card to share is drawn with the page's rules, and
 * wouldn't know fonts that were added by script alone.
 */
function register(family: string, weight: string, file: number, installedName = family) {
  const source = `local("${installedName}"), url("${file}")`;
  sheet?.insertRule(
    `@font-face { font-family: "${family}"; src: ${source}; font-weight: ${weight}; font-display: swap }`,
  );
}

register('Roboto', '400', Roboto_400Regular);
register('Roboto', '500', Roboto_500Medium, 'Roboto Medium');
register('Roboto', '700', Roboto_700Bold, 'Roboto Bold');
register('PT Sans', '400', PTSans_400Regular);
register('PT Sans', '700', PTSans_700Bold, 'PT Sans Bold');
register('Oswald', '300', Oswald_300Light, 'Oswald Light');
register('Oswald', '400', Oswald_400Regular);
register('Oswald', '500', Oswald_500Medium, 'Oswald Medium');
register('Playfair Display', '800', PlayfairDisplay_800ExtraBold, 'Playfair Display ExtraBold');

const icons = require('../../assets/fonts/icomoon.ttf');
const glyphs = new FontFace('icomoon', `url("${icons}")`, { display: 'block' }); // no other font has them
document.fonts.add(glyphs);
// early, as the warning of a lost connection needs one of them
afterwards(() => void glyphs.load().catch(() => {}), 3000);
