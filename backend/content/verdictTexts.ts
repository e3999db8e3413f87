import type { Translations } from './titles';

/** Why a garment suits the user or doesn't, in the other languages of the app. */
export const verdictTexts: Translations = {
  'The color is right out of your palette.': [
    'El color sale directo de tu paleta.',
    'La couleur sort tout droit de ta palette.',
    'Il colore viene dritto dalla tua palette.',
    'Die Farbe kommt direkt aus deiner Palette.',
  ],
  'The color isn’t in your palette. Keep it away from your face.': [
    'El color no está en tu paleta. Mantenlo lejos de tu rostro.',
    'La couleur n’est pas dans ta palette. Garde-la loin de ton visage.',
    'Il colore non è nella tua palette. Tienilo lontano dal viso.',
    'Die Farbe ist nicht in deiner Palette. Trag sie nicht nah am Gesicht.',
  ],
  'The cut follows your lines.': [
    'El corte sigue tus líneas.',
    'La coupe suit tes lignes.',
    'Il taglio segue le tue linee.',
    'Der Schnitt folgt deinen Linien.',
  ],
  'The cut hides your best lines.': [
    'El corte esconde tus mejores líneas.',
    'La coupe cache tes plus belles lignes.',
    'Il taglio nasconde le tue linee migliori.',
    'Der Schnitt versteckt deine schönsten Linien.',
  ],
  'The print has just the right size for you.': [
    'El estampado tiene justo el tamaño que te va.',
    'Le motif a juste la taille qu’il te faut.',
    'La stampa ha proprio la misura giusta per te.',
    'Das Muster hat genau die richtige Größe für dich.',
  ],
  'The print speaks louder than you do.': [
    'El estampado habla más fuerte que tú.',
    'Le motif parle plus fort que toi.',
    'La stampa parla più forte di te.',
    'Das Muster ist lauter als du.',
  ],
  'The fabric moves the way you do.': [
    'La tela se mueve como tú.',
    'La matière bouge comme toi.',
    'Il tessuto si muove come te.',
    'Der Stoff bewegt sich wie du.',
  ],
  'The fabric doesn’t fall the way you need.': [
    'La tela no cae como necesitas.',
    'La matière ne tombe pas comme il te faut.',
    'Il tessuto non cade come serve a te.',
    'Der Stoff fällt nicht so, wie du es brauchst.',
  ],
};
