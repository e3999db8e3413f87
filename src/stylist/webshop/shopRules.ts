/**
 * A path from a picture up to one of its ancestors. Each step goes to the nearest ancestor that matches the selector
 * `kind` ("*": the parent), and fails unless that also matches the selector `looks`.
 */
type Path = [kind: string, looks?: string][];

/** Where a badge is inserted. */
type Place = {
  /** The place applies if this path exists. Without it, it always applies. */
  when?: Path;
  /** The element that the badge is inserted into. null: the picture gets no badge. */
  at: Path | null;
  /** Insert the badge as the first child instead of the last. */
  first?: boolean;
  /** Makes the element's position relative, so that the badge is positioned within it. */
  relative?: boolean;
  zIndex?: number;
  /** Points from the element's upper edge, if not the usual ones. */
  top?: number;
};

export type ShopRules = {
  /** Selector of pictures that get no badge. */
  skip?: string;
  /** The first place that applies is used. */
  places: Place[];
  /** The texts around the id in a picture's address, if the id isn't the name of the file. */
  id?: [after: string, before: string];
  /** Points from the upper edge for pictures inside a `picture` element. */
  topInPicture?: number;
  /** Selector of pictures that have a larger version in their `srcset`. */
  largest?: string;
  /** Selector of links that don't lead to a product. */
  noProduct?: string;
  /** The page changes a picture that was tapped, so the script sets it back. */
  restores?: boolean;
};

const has = (name: string) => `[class*="${name}"]`;
const above = { first: true, relative: true, zIndex: 10 };
/** The nearest element of a kind if it matches `looks`, otherwise the nearest div. */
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
