import { createLocalizaedString } from '@/i18n/localized';

/** Shown to users whose result couldn't be saved in the profile. */
export const unsaved = createLocalizaedString({
  en_US: {
    title: 'Your result isn’t saved yet',
    help: 'Please check your internet connection and try again.',
    retry: 'Retry',
  },
  es_419: async () => ({
    title: 'Tu resultado aún no se guardó',
    help: 'Revisa tu conexión a internet e inténtalo de nuevo.',
    retry: 'Reintentar',
  }),
  fr_FR: async () => ({
    title: 'Ton résultat n’est pas encore enregistré',
    help: 'Vérifie ta connexion Internet et réessaie.',
    retry: 'Réessayer',
  }),
  it_IT: async () => ({
    title: 'Il tuo risultato non è ancora salvato',
    help: 'Controlla la connessione a Internet e riprova.',
    retry: 'Riprova',
  }),
  de_DE: async () => ({
    title: 'Dein Ergebnis ist noch nicht gespeichert',
    help: 'Bitte prüfe deine Internetverbindung und versuch es noch mal.',
    retry: 'Wiederholen',
  }),
});
