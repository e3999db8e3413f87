import type { IconNode } from 'lucide';
import ArrowRight from 'lucide/dist/esm/icons/arrow-right.mjs';
import Check from 'lucide/dist/esm/icons/check.mjs';
import ChevronLeft from 'lucide/dist/esm/icons/chevron-left.mjs';
import ChevronRight from 'lucide/dist/esm/icons/chevron-right.mjs';
import Handbag from 'lucide/dist/esm/icons/handbag.mjs';
import House from 'lucide/dist/esm/icons/house.mjs';
import Palette from 'lucide/dist/esm/icons/palette.mjs';
import Plus from 'lucide/dist/esm/icons/plus.mjs';
import RotateCw from 'lucide/dist/esm/icons/rotate-cw.mjs';
import ScanFace from 'lucide/dist/esm/icons/scan-face.mjs';
import ShoppingBag from 'lucide/dist/esm/icons/shopping-bag.mjs';
import Sparkles from 'lucide/dist/esm/icons/sparkles.mjs';
import UserRound from 'lucide/dist/esm/icons/user-round.mjs';
import X from 'lucide/dist/esm/icons/x.mjs';
import { ownIcon } from './ownIcon';

/** What the tab bar, the home screen and the shared buttons show. All other icons are in `laterIcons`. */
export const startIcons = {
  back: ChevronLeft,
  forward: ChevronRight,
  arrow: ArrowRight,
  close: X,
  plus: Plus,
  reload: RotateCw,
  check: Check,
  home: House,
  catalog: ShoppingBag,
  profile: UserRound,
  stylist: Sparkles,
  handbag: Handbag,
  selfie: ScanFace,
  color: Palette,
  hanger: ownIcon('M12 8.6V7.4a2.2 2.2 0 1 0-2.2-2.2', 'M12 8.6 3 15.4a1.7 1.7 0 0 0 1 3h16a1.7 1.7 0 0 0 1-3Z'),
  wardrobe: ownIcon(
    'M5 2.5h14a1 1 0 0 1 1 1V20H4V3.5a1 1 0 0 1 1-1Z',
    'M12 2.5V20',
    'M9 10.5v2.4M15 10.5v2.4',
    'M6.5 20v2M17.5 20v2',
  ),
  outfit: ownIcon(
    'm9 2.5-3 1.2-1.2 4.8h2.7V12h9V8.5h2.7L18 3.7l-3-1.2a3 3 0 0 1-6 0Z',
    'M7.5 12 5.3 21.5h13.4L16.5 12',
  ),
  face: ownIcon(
    'M12 3c4.2 0 6.8 3 6.8 7.6 0 5.6-3.5 10.4-6.8 10.4S5.2 16.2 5.2 10.6C5.2 6 7.8 3 12 3Z',
    'M9.2 10.6h.01M14.8 10.6h.01',
    'M9.8 15.7c1.3.8 3.1.8 4.4 0',
  ),
  bodyShape: ownIcon(
    'M7 2.5c.4 3.6 2.6 5.4 2.6 8.6S6.6 16.8 6 21.5',
    'M17 2.5c-.4 3.6-2.6 5.4-2.6 8.6s3 5.7 3.6 10.4',
    'M9.6 11.2c1.4.7 3.4.7 4.8 0',
  ),
  fabric: ownIcon(
    'M4 3h16v15.6l-2.7 2.2-2.6-2.2-2.7 2.2-2.7-2.2-2.6 2.2L4 18.6Z',
    'M4 8.2h16M4 13.4h16M9.3 3v15.6M14.7 3v15.6',
  ),
  print: ownIcon(
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2Z',
    'M3 12c3-3.4 6 3.4 9 0s6 3.4 9 0',
    'M7.5 7.5h.01M12 7.5h.01M16.5 7.5h.01M7.5 17h.01M12 17h.01M16.5 17h.01',
  ),
} satisfies Record<string, IconNode>;
