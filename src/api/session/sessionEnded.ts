import { createLocalizaedString } from '@/i18n/localized';

/** The message for a user whom the server has signed out. */
export const sessionEnded = createLocalizaedString({
  en_US: { title: 'Your session has ended', text: 'Please sign in again, or start anew.' },
  es_419: async () => ({
    title: 'Tu sesión terminó',
    text: 'Inicia sesión de nuevo o empieza desde cero.',
  }),
  fr_FR: async () => ({
    title: 'Ta session est terminée',
    text: 'Reconnecte-toi ou recommence depuis le début.',
  }),
  it_IT: async () => ({
    title: 'La tua sessione è terminata',
    text: 'Accedi di nuovo o ricomincia da capo.',
  }),
  de_DE: async () => ({
    title: 'Deine Sitzung ist beendet',
    text: 'Melde dich wieder an oder fang neu an.',
  }),
});
