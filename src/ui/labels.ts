import { createLocalizaedString } from '@/i18n/localized';

/** What screen readers say for controls without a text. */
export const labels = createLocalizaedString({
  en_US: { back: 'Back', forward: 'Forward', edit: 'Edit', progress: 'Progress' },
  es_419: async () => ({ back: 'Atrás', forward: 'Adelante', edit: 'Editar', progress: 'Progreso' }),
  fr_FR: async () => ({ back: 'Retour', forward: 'Suivant', edit: 'Modifier', progress: 'Progression' }),
  it_IT: async () => ({ back: 'Indietro', forward: 'Avanti', edit: 'Modifica', progress: 'Avanzamento' }),
  de_DE: async () => ({ back: 'Zurück', forward: 'Vor', edit: 'Bearbeiten', progress: 'Fortschritt' }),
});
