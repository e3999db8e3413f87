import { black, brown, camel, denim, dress, gray, ivory, navy, red, type StyleType, tan, white } from './wardrobe';

/** The women's four style types with a classic part. */

/** Paris on a weekday: stripes, loafers, a neat little jacket. */
export const classicGamine: StyleType = {
  look: { skin: '#F1CBB3', hair: '#5A3826', eyes: '#4B6E8C', lips: '#C93A46', hairStyle: 'bob' },
  backdrop: '#DFE8F3',
  outfits: [
    {
      pose: 'pockets',
      top: { color: white, print: 'stripes', inks: [navy], neckline: 'boat', fit: 'straight', sleeve: 'threeQuarter' },
      untucked: true,
      bottom: { cut: 'cigarette', color: navy },
      shoes: { kind: 'ballerinas', color: red, accent: white },
      scarf: { kind: 'neckerchief', color: red },
    },
    {
      pose: 'crossed',
      top: { color: white, fit: 'tucked' },
      bottom: { cut: 'mini', color: '#EBDCD3', print: 'tweed', inks: ['#b98a86', '#3a3f5c'] },
      over: { cut: 'boxy', color: '#EBDCD3', print: 'tweed', inks: ['#b98a86', '#3a3f5c'], accent: '#3a3f5c' },
      shoes: { kind: 'loafers', color: black },
      bag: { kind: 'handbag', color: black },
      neckwear: 'pearls',
    },
    {
      pose: 'walk',
      top: { color: white, collar: 'shirt', fit: 'tucked', buttons: gray },
      bottom: { cut: 'flippy', color: '#8E2A34', print: 'tartan', inks: ['#1f2d4d', '#f0d9a0'] },
      over: { cut: 'blazer', color: navy, buttons: '#d9b25a' },
      shoes: { kind: 'loafers', color: '#5b2226', socks: white },
    },
  ],
};

/** The lady: bows, pearls, soft colors on strict cuts. */
export const classicRomantic: StyleType = {
  look: { skin: '#F5D5C2', hair: '#D2A868', eyes: '#5F86A6', lips: '#CF5A66', hairStyle: 'bob' },
  backdrop: '#F4E6DE',
  outfits: [
    {
      pose: 'ease',
      top: { color: ivory, collar: 'bow', accent: ivory, fit: 'tucked', sleeve: 'bishop' },
      bottom: { cut: 'pencil', color: '#C9808A' },
      shoes: { kind: 'pumps', color: '#E3C3AE' },
      head: ['earrings'],
    },
    {
      pose: 'firm',
      top: { color: white, fit: 'tucked', neckline: 'scoop' },
      bottom: { cut: 'pencil', color: '#A9C3DB' },
      over: { cut: 'blazer', color: '#A9C3DB', closed: true, buttons: white },
      shoes: { kind: 'pumps', color: '#EFE3D6' },
      neckwear: 'pearls',
      bag: { kind: 'handbag', color: '#EFE3D6' },
    },
    {
      pose: 'walk',
      ...dress(
        { color: '#F2E3D8', print: 'smallFlowers', inks: ['#c9808a', '#8d3c50'] },
        { neckline: 'square' },
        'aLine',
        '#8d3c50',
      ),
      over: { cut: 'fittedCoat', color: '#D9A3A0' },
      shoes: { kind: 'pumps', color: '#8d3c50' },
    },
  ],
};

/** The boardroom: sharp tailoring, strong contrast, nothing too much. */
export const classicDramatic: StyleType = {
  look: { skin: '#8F5B42', hair: '#1C1412', eyes: '#2E1B15', lips: '#A3243A', hairStyle: 'chignon' },
  backdrop: '#DADFE7',
  outfits: [
    {
      pose: 'firm',
      top: { color: white, neckline: 'vee', fit: 'tucked' },
      bottom: { cut: 'straight', color: '#3B3F4B', print: 'pinstripes', inks: ['#9aa0b0'] },
      over: {
        cut: 'blazer',
        color: '#3B3F4B',
        print: 'pinstripes',
        inks: ['#9aa0b0'],
        closed: true,
        double: true,
        buttons: black,
      },
      shoes: { kind: 'pumps', color: black },
      bag: { kind: 'briefcase', color: '#7A1F2B' },
    },
    {
      pose: 'walk',
      top: { color: white, collar: 'shirt', fit: 'tucked', sleeve: 'long', buttons: gray },
      bottom: { cut: 'pencil', color: black, belt: black },
      over: { cut: 'coat', color: black },
      shoes: { kind: 'pumps', color: '#B32638' },
      bag: { kind: 'handbag', color: '#B32638' },
    },
    {
      pose: 'ease',
      ...dress({ color: '#1F3F8F' }, { neckline: 'square', sleeve: 'threeQuarter' }, 'pencil', black),
      shoes: { kind: 'pumps', color: black },
      bag: { kind: 'clutch', color: white, side: -1 },
      head: ['earrings'],
    },
  ],
};

/** Good plain things: a camel coat, a white shirt, jeans that fit. */
export const classicNatural: StyleType = {
  look: { skin: '#EBBF9C', hair: '#94683F', eyes: '#6D7F5C', lips: '#BE6B60', hairStyle: 'long' },
  backdrop: '#ECE4D6',
  outfits: [
    {
      pose: 'pockets',
      top: { color: white, collar: 'shirt', fit: 'tucked', buttons: gray },
      bottom: { cut: 'straight', color: denim, denim: true, belt: brown },
      over: { cut: 'coat', color: camel },
      shoes: { kind: 'loafers', color: brown },
    },
    {
      pose: 'walk',
      top: { color: '#F0E6D4', fit: 'straight', sleeve: 'long' },
      bottom: { cut: 'narrow', color: '#7A6248' },
      over: { cut: 'trench', color: '#D3B98F' },
      shoes: { kind: 'boots', color: brown },
      bag: { kind: 'tote', color: tan },
    },
    {
      pose: 'ease',
      top: { color: white, fit: 'tucked', neckline: 'crew' },
      bottom: { cut: 'cigarette', color: '#CDB894', belt: tan },
      over: { cut: 'cardigan', color: '#8FA08A' },
      shoes: { kind: 'loafers', color: tan },
      bag: { kind: 'crossbody', color: tan, side: -1 },
    },
  ],
};
