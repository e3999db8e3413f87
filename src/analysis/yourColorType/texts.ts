import { createLocalizaedString } from '@/i18n/localized';

export const texts = createLocalizaedString({
  en_US: {
    button: 'LEARN HOW IT WORKS',
    palette: 'Personal Color Palette',
    preview: 'Best colors for your Color Type, enhancing your natural beauty',
  },
  es_419: async () => ({
    button: 'DESCUBRE CÓMO FUNCIONA',
    palette: 'Tu paleta de colores personal',
    preview: 'Los mejores colores para tu tipo de color, que realzan tu belleza natural',
  }),
  fr_FR: async () => ({
    button: 'DÉCOUVRIR COMMENT ÇA MARCHE',
    palette: 'Ta palette de couleurs personnelle',
    preview: 'Les couleurs qui vont le mieux à ta colorimétrie et subliment ta beauté naturelle',
  }),
  it_IT: async () => ({
    button: 'SCOPRI COME FUNZIONA',
    palette: 'La tua palette di colori personale',
    preview: 'I colori migliori per il tuo tipo cromatico, che esaltano la tua bellezza naturale',
  }),
  de_DE: async () => ({
    button: 'SO FUNKTIONIERT ES',
    palette: 'Deine persönliche Farbpalette',
    preview: 'Die besten Farben für deinen Farbtyp: Sie betonen deine natürliche Schönheit',
  }),
});
