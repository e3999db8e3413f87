/**
 * A way up from a picture: for each step the nearest element of that kind around the last one ("*": its parent), which
 * must also look as the second part says.
 */
type Path = [kind: string, looks?: string][];

/** Where a badge goes. */
type Place = {
  /** Holds when there is such a way; always unless given. */
  when?: Path;
  /** The element that takes the badge; null: the picture gets none. */
  at: Path | null;
  /** As its first child, not its last. */
  first?: boolean;
  /** It becomes what the badge's place is counted from. */
  relative?: boolean;
  zIndex?: number;
  /** Points from its upper edge, where not the usual ones. */
  top?: number;
};

export type ShopRules = {
  /** Pictures that get no badge: a selector. */
  skip?: string;
  /** The first that holds. */
  places: Place[];
  /** From where to where in a picture's address its id stands, where that isn't the file's name. */
  id?: [after: string, before: string];
  /** Points from the upper edge where the picture stands in a picture element. */
  topInPicture?: number;
  /** Pictures that have a larger one in their source set. */
  largest?: string;
  /** Links that lead to no product. */
  noProduct?: string;
  /** The page changes a picture that was tapped: it is set back. */
  restores?: boolean;
};

const has = (name: string) => `[class*="${name}"]`;
const above = { first: true, relative: true, zIndex: 10 };
/** The nearest element of a kind if it looks so, else the nearest div. */
const orDiv = (kind: string, looks?: string): Place[] => [
  { when: [[kind, looks]], at: [[kind]], ...above },
  { at: [['div']], ...above },
];

export const usual: ShopRules = { places: [{ at: [['div']] }] };

/** How the pages of each shop are built, by its key. */
export const shopRules: Record<string, ShopRules> = {
  zara: {
    topInPicture: 50,
    places: [
      { when: [['li', has('product-grid-media-carousel-item')]], at: [['li'], ['a'], ['li']], relative: true },
      { at: [['li']], relative: true },
    ],
  },
  h2m: {
    restores: true,
    places: [
      { when: [['*', `a${has('item-link')}`]], at: [['li']], ...above, zIndex: 300 },
      {
        when: [
          ['*', `div:is(${has('product-detail-main-image-container')}, ${has('fullscreen-image-modal clearfix')})`],
        ],
        at: [['*']],
        ...above,
        zIndex: 300,
      },
      { when: [['*', `figure${has('pdp-secondary-image')}`]], at: [['*']], ...above, zIndex: 300 },
      { at: [['div']], ...above, zIndex: 300 },
    ],
  },
  amazon: { ...usual, largest: has('s-image') },
  gap: { ...usual, noProduct: has('hover-zoom') },
  bananaRepublic: {
    places: [
      { when: [['div', has('product-card__image-wrapper')]], at: [['div']], first: true, relative: true },
      { at: [['div']], ...above, zIndex: 10000 },
    ],
  },
  guess: { places: [{ at: [['div'], ['*'], ['*']], ...above }] },
  jCrew: {
    skip: '[src^="data:image/"]',
    places: [
      { when: [['*'], ['*', has('product-tile__image-wrapper')]], at: [['a'], ['div']], ...above },
      { at: [['*']], ...above },
    ],
  },
  urbanOutfitters: {
    places: [
      { when: [['div', has('c-pwa-image-viewer__img-outer')]], at: [['button'], ['div']], ...above },
      { at: [['a'], ['div']], ...above },
    ],
  },
  oldNavy: { places: [{ at: [['div']], first: true, zIndex: 10 }] },
  bebe: {
    places: [
      { when: [['*', has('hidden')]], at: null },
      { at: [['a'], ['div']], ...above },
    ],
  },
  revolve: { skip: has('horizontal-scroll--round'), places: [{ at: [['li']], ...above }] },
  bench: { places: orDiv('a', has('product photo')) },
  next: { places: orDiv('a', has('produc-')) },
  marlovine: {
    skip: '[src^="data:"]',
    places: [
      { when: [['*', 'button']], at: [['*']], ...above },
      { at: [['div']], ...above },
    ],
  },
  quennet: { id: ['image/', '?'], places: [{ at: [['div']], ...above }] },
  sorrelby: {
    places: [
      { when: [['div', has('swiper-zoom-container')]], at: [['div']], first: true, relative: true, top: 60 },
      { at: [['div']], ...above },
    ],
  },
  tindrelle: {
    places: [
      { when: [['div', has('product-item-photo')]], at: [['div'], ['li']], relative: true, zIndex: 1 },
      { at: [['div']], relative: true, zIndex: 1 },
    ],
  },
  ostrelle: {
    places: [
      { when: [['a'], ['div', has('image-panel')]], at: [['a'], ['div']], ...above },
      { at: [['div']], ...above },
    ],
  },
  pellicot: { places: orDiv('li', has('products__item')) },
  varmonte: { places: orDiv('li', has('slide')).map((place) => ({ ...place, relative: false })) },
};
