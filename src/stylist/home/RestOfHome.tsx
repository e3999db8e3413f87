import type { LayoutChangeEvent } from 'react-native';
import { useUpdateOutfitsAfterChangeAtCt } from '@/looks/useUpdateOutfitsAfterChangeAtCt';
import { useExperiments } from '@/state/experiments';
import { RestOfHomeV3 } from './RestOfHomeV3';
import { RestOfHomeV4 } from './RestOfHomeV4';
import { useAskToRateAtHome } from './useAskToRateAtHome';
import { useHomePrompts } from './useHomePrompts';

/** `onOutfitsLayout` is called with the place of the outfits on the page. */
export type RestOfHomeProps = { onOutfitsLayout: (event: LayoutChangeEvent) => void };

/** The part of the home screen below the first screenful, and everything that can wait until the start is over. */
export function RestOfHome(props: RestOfHomeProps) {
  const { newMainScreenV4 } = useExperiments();
  useUpdateOutfitsAfterChangeAtCt();
  useHomePrompts();
  useAskToRateAtHome();
  return newMainScreenV4.value ? <RestOfHomeV4 {...props} /> : <RestOfHomeV3 {...props} />;
}
