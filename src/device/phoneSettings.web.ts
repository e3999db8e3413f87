import { createLocalizaedString } from '@/i18n/localized';
import { strings } from '@/i18n/strings';
import { showDialog } from './dialog';

const texts = createLocalizaedString({
  en_US: {
    wayThere:
      'Your browser keeps this setting. Tap the symbol beside the page’s address, allow access and reload the page.',
  },
  es_419: async () => ({
    wayThere:
      'Tu navegador guarda este ajuste. Toca el símbolo junto a la dirección de la página, permite el acceso y recárgala.',
  }),
  fr_FR: async () => ({
    wayThere:
      'Ton navigateur garde ce réglage. Touche le symbole à côté de l’adresse de la page, autorise l’accès et recharge-la.',
  }),
  it_IT: async () => ({
    wayThere:
      'Questa impostazione è nel browser. Tocca il simbolo accanto all’indirizzo della pagina, consenti l’accesso e ricaricala.',
  }),
  de_DE: async () => ({
    wayThere:
      'Diese Einstellung liegt im Browser. Tippe auf das Symbol neben der Adresse der Seite, erlaube den Zugriff und lade sie neu.',
  }),
});

/** A page can't open the browser's settings, so a dialog says how to get there. */
export const openSettings = (): void => showDialog(strings.settings, texts.wayThere);
