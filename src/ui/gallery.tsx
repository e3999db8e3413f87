import { buttonGallery } from './gallery/buttons';
import { controlGallery } from './gallery/controls';
import { inputGallery } from './gallery/inputs';
import { listGallery } from './gallery/lists';
import { loadingGallery } from './gallery/loading';
import type { Shown } from './gallery/shown';
import { textGallery } from './gallery/texts';

/** Controls that reach from edge to edge. */
const wide = /^(NavBar|LargeButton, |PagedList|CarouselWrapper|PreloadCatalog|OutfitsScreenLoader|OptionButton)/;

/** Every control in all its states. Only the gallery screen may import it, on first use. */
export const controls: Shown[] = [
  ...buttonGallery,
  ...controlGallery,
  ...inputGallery,
  ...listGallery,
  ...loadingGallery,
  ...textGallery,
].map((control) => ({ ...control, isInset: !wide.test(control.name) }));
