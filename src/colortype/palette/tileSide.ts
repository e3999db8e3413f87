import { getScreenSize } from '@/ui/scale';

/** Five colors fill the window's width, with 8 between them and 24 at the edges. */
export const tileSide = (getScreenSize().width - 80) / 5;
export const tileGap = 8;
export const pageMargin = 24;
