import { createLocalizaedString } from '@/i18n/localized';

/** Texts of the slides about shops and outfits. */
export const texts = createLocalizaedString({
  en_US: {
    selected: '%0 / %1 selected',
    more: '+%0 more',
    greatPicks: 'Great picks!',
    aMoment: 'Just a moment...',
    gettingReady: 'Getting things ready for you',
    outfitFor: '%0 outfit',
  },
  es_419: async () => ({
    selected: '%0 / %1 elegidas',
    more: '+%0 más',
    greatPicks: '¡Qué buen gusto!',
    aMoment: 'Un momento...',
    gettingReady: 'Lo estamos preparando todo para ti',
    outfitFor: 'Outfit: %0',
  }),
  fr_FR: async () => ({
    selected: '%0 / %1 choisies',
    more: '+%0',
    greatPicks: 'Très bons choix\u00a0!',
    aMoment: 'Un instant...',
    gettingReady: 'Nous préparons tout pour toi',
    outfitFor: 'Look\u00a0: %0',
  }),
  it_IT: async () => ({
    selected: '%0 / %1 scelti',
    more: '+%0',
    greatPicks: 'Ottime scelte!',
    aMoment: 'Solo un momento...',
    gettingReady: 'Stiamo preparando tutto per te',
    outfitFor: 'Outfit: %0',
  }),
  de_DE: async () => ({
    selected: '%0 / %1 ausgewählt',
    more: '+%0',
    greatPicks: 'Eine gute Wahl!',
    aMoment: 'Einen Moment ...',
    gettingReady: 'Wir bereiten alles für dich vor',
    outfitFor: 'Outfit: %0',
  }),
});
