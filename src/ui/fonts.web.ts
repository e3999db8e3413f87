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

/** The browser's list of system fonts holds Roboto, for computers without a good font of their own. */
export const systemFont = 'System';
export const serifFont = '"New York", ui-serif, Georgia, Roboto';

const { sheet } = document.head.appendChild(document.createElement('style'));

/**
 * The browser fetches a font only when a text asks for it and isn't installed; it shows the text meanwhile. These are
 * rules of the page, which a picture of a card to share is drawn from: it knows no fonts that only the code has added.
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
afterwards(() => void glyphs.load().catch(() => {}), 3000); // one warns of a lost network: then it's too late
