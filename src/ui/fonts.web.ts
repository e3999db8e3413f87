import { Oswald_300Light } from '@expo-google-fonts/oswald/300Light';
import { Oswald_400Regular } from '@expo-google-fonts/oswald/400Regular';
import { Oswald_500Medium } from '@expo-google-fonts/oswald/500Medium';
import { PTSans_400Regular } from '@expo-google-fonts/pt-sans/400Regular';
import { PTSans_700Bold } from '@expo-google-fonts/pt-sans/700Bold';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { Asset } from 'expo-asset';

/** The browser's list of system fonts holds Roboto, for computers without a good font of their own. */
export const systemFont = 'System';

function register(family: string, weight: string, file: number, display: FontDisplay = 'swap') {
  // the browser fetches a font only when a text asks for it, and shows the text meanwhile
  document.fonts.add(new FontFace(family, `url("${Asset.fromModule(file).uri}")`, { weight, display }));
}

register('Roboto', '400', Roboto_400Regular);
register('Roboto', '500', Roboto_500Medium);
register('Roboto', '700', Roboto_700Bold);
register('PT Sans', '400', PTSans_400Regular);
register('PT Sans', '700', PTSans_700Bold);
register('Oswald', '300', Oswald_300Light);
register('Oswald', '400', Oswald_400Regular);
register('Oswald', '500', Oswald_500Medium);
register('icomoon', '400', require('../../assets/fonts/icomoon.ttf'), 'block');
