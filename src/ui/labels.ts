import { createLocalizaedString } from '@/i18n/strings';

/** What screen readers say of controls that show no text. */
export const labels = createLocalizaedString({
  en_US: { back: 'Back', progress: 'Progress' },
  es_419: async () => ({ back: 'Atrás', progress: 'Progreso' }),
  fr_FR: async () => ({ back: 'Retour', progress: 'Progression' }),
  it_IT: async () => ({ back: 'Indietro', progress: 'Avanzamento' }),
  de_DE: async () => ({ back: 'Zurück', progress: 'Fortschritt' }),
});
