import { createLocalizaedString } from '@/i18n/strings';

/** What screen readers say of controls that show no text. */
export const labels = createLocalizaedString({
  en_US: { back: 'Back', edit: 'Edit', progress: 'Progress' },
  es_419: async () => ({ back: 'Atrás', edit: 'Editar', progress: 'Progreso' }),
  fr_FR: async () => ({ back: 'Retour', edit: 'Modifier', progress: 'Progression' }),
  it_IT: async () => ({ back: 'Indietro', edit: 'Modifica', progress: 'Avanzamento' }),
  de_DE: async () => ({ back: 'Zurück', edit: 'Bearbeiten', progress: 'Fortschritt' }),
});
