import { useReportStyleFormula } from '@/styleformula/useReportStyleFormula';
import { useFirstGarments } from '@/wardrobe/useFirstGarments';
import { useWardrobeSettings } from '@/wardrobe/useWardrobeSettings';
import { useRefreshWhenBack } from './useRefreshWhenBack';

/** What keeps features fresh beside all screens. It begins a second after the start, with code of its own. */
export function BackgroundWork() {
  useReportStyleFormula();
  useFirstGarments();
  useWardrobeSettings();
  useRefreshWhenBack();
  return null;
}
