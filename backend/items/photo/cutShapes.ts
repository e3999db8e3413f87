import { garment, type KindName } from '../../../art/garments';
import { catalogItems } from '../../content/catalog';
import { foreground } from './ground';
import { readPixels } from './pixels';
import { boxAround, partsOf, type Shape, shapeIn } from './shapes';

export interface KnownCut {
  cut: string;
  /** The genders to which the shops sell it. */
  genders: Set<string>;
  shape: Shape;
}

/** In pixels. Enough for a shape, and quick: every cut that the shops sell is drawn. */
const longSide = 200;

async function draw(cut: string): Promise<KnownCut> {
  const [kind, variant] = cut.split('/');
  const drawing = garment(kind as KindName, { variant, color: '#884466', ground: '#ffffff' });
  const mask = foreground(await readPixels(Buffer.from(drawing), longSide));
  return {
    cut,
    genders: new Set(catalogItems.filter((item) => item.cut === cut).map(({ gender }) => gender)),
    shape: shapeIn(mask, boxAround(partsOf(mask))),
  };
}

let all: Promise<KnownCut[]> | undefined;

/** The shapes of all cuts that the shops sell, drawn when the first photo comes. */
export const knownCuts = () => (all ??= Promise.all([...new Set(catalogItems.map(({ cut }) => cut))].map(draw)));
