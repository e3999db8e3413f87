import { type StyleTypeKey, styleTypes } from '../figures/styleTypes';
import { sheet } from '../people/svg';
import { card, ground } from './props';
import { type Clothes, thing, widthOf } from './thing';

/**
 * Style advice about single garments: two things that suit the style type, 600 by 450. A pure type has two things of
 * its own; a mixed type has the first thing of each of its halves.
 */

type Pair = readonly [Clothes, Clothes];
type Half = 'romantic' | 'gamine' | 'dramatic' | 'natural' | 'classic';

const [white, ivory, black, navy] = ['#fbfaf7', '#f6efe2', '#1f1c24', '#22294a'];

export const garmentTopics = {
  blouses: {
    romantic: [
      ['blouse', { variant: 'bow', color: '#F2C6CC' }],
      ['blouse', { variant: 'puff', color: '#C9B6DE', pattern: 'floral', accent: white }],
    ],
    gamine: [
      ['blouse', { variant: 'puff', color: white, pattern: 'dots', accent: '#D8343F' }],
      ['shirt', { variant: 'camp', color: '#F0B43C' }],
    ],
    dramatic: [
      ['shirt', { variant: 'classic', color: black }],
      ['blouse', { variant: 'bow', color: '#BE1E32' }],
    ],
    natural: [
      ['shirt', { variant: 'camp', color: '#D9C7A3' }],
      ['shirt', { variant: 'classic', color: '#7D8260' }],
    ],
    classic: [
      ['shirt', { variant: 'classic', color: white }],
      ['blouse', { variant: 'bow', color: ivory }],
    ],
  },
  blazers: {
    romantic: [
      ['cardigan', { variant: 'short', color: '#D98C9B', accent: ivory }],
      ['blazer', { variant: 'single', color: '#C9B6DE' }],
    ],
    gamine: [
      ['jacket', { variant: 'bomber', color: '#D8343F', accent: white }],
      ['cardigan', { variant: 'short', color: navy, accent: white }],
    ],
    dramatic: [
      ['blazer', { variant: 'double', color: black }],
      ['blazer', { variant: 'single', color: '#1C39BB' }],
    ],
    natural: [
      ['jacket', { variant: 'trucker', color: '#5d83ab' }],
      ['cardigan', { variant: 'long', color: '#B5683C' }],
    ],
    classic: [
      ['blazer', { variant: 'single', color: '#c59a66' }],
      ['blazer', { variant: 'double', color: navy }],
    ],
  },
  pants: {
    romantic: [
      ['trousers', { variant: 'wide', color: '#D98C9B' }],
      ['trousers', { variant: 'cigarette', color: '#8B2F45' }],
    ],
    gamine: [
      ['trousers', { variant: 'cigarette', color: '#D8343F' }],
      ['shorts', { variant: 'bermuda', color: navy }],
    ],
    dramatic: [
      ['trousers', { variant: 'wide', color: black }],
      ['jeans', { variant: 'skinny', color: '#2b2a2d' }],
    ],
    natural: [
      ['jeans', { variant: 'wide', color: '#5d83ab' }],
      ['trousers', { variant: 'chinos', color: '#7D8260' }],
    ],
    classic: [
      ['trousers', { variant: 'cigarette', color: '#8d9099' }],
      ['trousers', { variant: 'chinos', color: '#c59a66' }],
    ],
  },
  skirts: {
    romantic: [
      ['skirt', { variant: 'pleatedMidi', color: '#D98C9B' }],
      ['skirt', { variant: 'slipMidi', color: '#C9B6DE' }],
    ],
    gamine: [
      ['skirt', { variant: 'mini', color: '#2F8F86' }],
      ['skirt', { variant: 'pleatedMidi', color: navy, pattern: 'checks', accent: '#F0B43C' }],
    ],
    dramatic: [
      ['skirt', { variant: 'pencil', color: black }],
      ['skirt', { variant: 'slipMidi', color: '#BE1E32' }],
    ],
    natural: [
      ['skirt', { variant: 'slipMidi', color: '#B5683C' }],
      ['skirt', { variant: 'mini', color: '#5d83ab', pattern: 'denim' }],
    ],
    classic: [
      ['skirt', { variant: 'pencil', color: '#8d9099' }],
      ['skirt', { variant: 'pleatedMidi', color: '#c59a66' }],
    ],
  },
  dresses: {
    romantic: [
      ['dress', { variant: 'wrap', color: '#D98C9B', pattern: 'floral', accent: white }],
      ['dress', { variant: 'slip', color: '#F2C6CC' }],
    ],
    gamine: [
      ['dress', { variant: 'shift', color: '#F0B43C' }],
      ['dress', { variant: 'shift', color: white, pattern: 'dots', accent: navy }],
    ],
    dramatic: [
      ['dress', { variant: 'slip', color: '#BE1E32' }],
      ['dress', { variant: 'knitted', color: black }],
    ],
    natural: [
      ['dress', { variant: 'shirt', color: '#7D8260' }],
      ['dress', { variant: 'knitted', color: '#D9C7A3' }],
    ],
    classic: [
      ['dress', { variant: 'shirt', color: navy }],
      ['dress', { variant: 'shift', color: '#8d9099' }],
    ],
  },
  handbags: {
    romantic: [
      ['handbag', { variant: 'flap', color: '#D98C9B' }],
      ['handbag', { variant: 'hobo', color: '#C9B6DE' }],
    ],
    gamine: [
      ['handbag', { variant: 'topHandle', color: '#D8343F' }],
      ['backpack', { variant: 'city', color: '#F0B43C' }],
    ],
    dramatic: [
      ['handbag', { variant: 'tote', color: black }],
      ['handbag', { variant: 'flap', color: '#BE1E32' }],
    ],
    natural: [
      ['handbag', { variant: 'hobo', color: '#9a6238' }],
      ['backpack', { variant: 'flap', color: '#7D8260' }],
    ],
    classic: [
      ['handbag', { variant: 'topHandle', color: '#5a3a2a' }],
      ['handbag', { variant: 'tote', color: '#c59a66' }],
    ],
  },
  shoes: {
    romantic: [
      ['heels', { variant: 'slingback', color: '#D98C9B' }],
      ['heels', { variant: 'sandal', color: '#d9b25a' }],
    ],
    gamine: [
      ['loafers', { variant: 'ballerina', color: '#D8343F' }],
      ['sneakers', { variant: 'highTop', color: '#F0B43C' }],
    ],
    dramatic: [
      ['heels', { variant: 'pump', color: black }],
      ['boots', { variant: 'kneeHigh', color: '#1f1c24' }],
    ],
    natural: [
      ['boots', { variant: 'chelsea', color: '#9a6238' }],
      ['sneakers', { variant: 'court', color: white }],
    ],
    classic: [
      ['loafers', { variant: 'horsebit', color: '#5a3a2a' }],
      ['heels', { variant: 'pump', color: navy }],
    ],
  },
  jewelry: {
    romantic: [
      ['earrings', { variant: 'drops', color: '#D98C9B' }],
      ['necklace', { variant: 'pearls', color: '#fbf6ee' }],
    ],
    gamine: [
      ['watch', { variant: 'leather', color: '#D8343F' }],
      ['necklace', { variant: 'pearls', color: '#2F8F86' }],
    ],
    dramatic: [
      ['earrings', { variant: 'hoops', color: '#d9b25a' }],
      ['watch', { variant: 'bracelet', color: black }],
    ],
    natural: [
      ['necklace', { variant: 'pendant', color: '#B5683C' }],
      ['watch', { variant: 'leather', color: '#9a6238' }],
    ],
    classic: [
      ['necklace', { variant: 'pearls', color: '#fbf6ee' }],
      ['watch', { variant: 'bracelet', color: '#8d9099' }],
    ],
  },
} satisfies Record<string, Record<Half, Pair>>;
export type GarmentTopic = keyof typeof garmentTopics;

/** For mixed types whose text advises against the things of a half. */
const ofMixed: Partial<Record<GarmentTopic, Partial<Record<StyleTypeKey, Pair>>>> = {
  blazers: {
    romantic_dramatic: [
      ['blazer', { variant: 'double', color: black }],
      ['blazer', { variant: 'single', color: '#8B2F45' }],
    ],
  },
  pants: {
    gamine_dramatic: [
      ['trousers', { variant: 'cigarette', color: '#D8343F' }],
      ['jeans', { variant: 'skinny', color: '#2b2a2d' }],
    ],
  },
  skirts: {
    gamine_dramatic: [
      ['skirt', { variant: 'mini', color: '#D8343F' }],
      ['skirt', { variant: 'mini', color: black }],
    ],
    gamine_natural: [
      ['skirt', { variant: 'mini', color: '#2F8F86' }],
      ['skirt', { variant: 'mini', color: '#5d83ab', pattern: 'denim' }],
    ],
  },
  dresses: {
    gamine_dramatic: [
      ['dress', { variant: 'shift', color: '#F0B43C' }],
      ['dress', { variant: 'shift', color: black }],
    ],
  },
  handbags: {
    gamine_natural: [
      ['backpack', { variant: 'city', color: '#F0B43C' }],
      ['backpack', { variant: 'flap', color: '#7D8260' }],
    ],
  },
  shoes: {
    gamine_dramatic: [
      ['sneakers', { variant: 'highTop', color: '#D8343F' }],
      ['boots', { variant: 'laceUp', color: black }],
    ],
    gamine_natural: [
      ['sneakers', { variant: 'court', color: white }],
      ['boots', { variant: 'chelsea', color: '#9a6238' }],
    ],
    dramatic_natural: [
      ['boots', { variant: 'kneeHigh', color: black }],
      ['boots', { variant: 'chelsea', color: '#9a6238' }],
    ],
  },
  jewelry: {
    classic_dramatic: [
      ['watch', { variant: 'bracelet', color: '#8d9099' }],
      ['watch', { variant: 'bracelet', color: black }],
    ],
    classic_natural: [
      ['watch', { variant: 'leather', color: '#9a6238' }],
      ['earrings', { variant: 'hoops', color: '#d9b25a' }],
    ],
  },
};

export function garmentAdvice(key: StyleTypeKey, topic: GarmentTopic): string {
  const [first, second] = key.split('_') as [Half, Half?];
  const suits: Record<Half, Pair> = garmentTopics[topic];
  const pair = ofMixed[topic]?.[key] ?? (second ? [suits[first][0], suits[second][0]] : suits[first]);
  return sheet(
    600,
    450,
    ground(600, 450, styleTypes.FEMALE[key]?.backdrop ?? ivory),
    ...pair.map((clothes, i) => {
      const height = Math.min(300, (220 / widthOf(clothes, 300)) * 300);
      const x = 158 + i * 284;
      return card(x - 126, 40, 252, 366) + thing(clothes, { x, y: 223 - height / 2, height });
    }),
  );
}
