import { useEffect } from 'react';
import type { ClothingItem, Look } from '@/api/records';
import type { ColortypeTask } from '@/api/tasksAPI';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { MagicServices } from '../parts/magicServices';
import { Clothes } from './Clothes';
import { Colors } from './Colors';
import { Final } from './Final';
import { Illustrations } from './Illustrations';
import { Looks } from './Looks';
import { usePreloadedImages } from './usePreloadedImages';

export type Findings = {
  /** The step that shows. Without one, nothing shows. */
  step?: MagicServices;
  colortypeTask: ColortypeTask;
  /** Addresses of pictures. */
  prints: string[];
  fabrics: string[];
  clothingItems: ClothingItem[];
  suitsCount: number;
  looks: Look[];
  /** Ends the animation early. */
  completeService: () => void;
};

const events: Partial<Record<MagicServices, string>> = {
  [MagicServices.RenderColortypeColors]: AnalyticsEventsEnum.magicIndividualPalleteView,
  [MagicServices.RenderPrints]: AnalyticsEventsEnum.magicPrintView,
  [MagicServices.RenderFabrics]: AnalyticsEventsEnum.magicFabricView,
  [MagicServices.RenderClothes]: AnalyticsEventsEnum.magicItemsView,
  [MagicServices.RenderLooks]: AnalyticsEventsEnum.magicResultView,
  [MagicServices.RenderFinal]: AnalyticsEventsEnum.magicBrandsView,
};

/** Shows step by step, over the photo, what the analysis has found for the user. */
export function ServiceProgress({ step, ...found }: Findings) {
  const areLoaded = usePreloadedImages(found.prints, found.fabrics);
  const event = step === undefined ? undefined : events[step];
  useEffect(() => {
    if (event) KivAnalytics.sendEvent(event);
  }, [event]);

  switch (step) {
    case MagicServices.RenderPersonalColors:
      return <Colors task={found.colortypeTask} renderPersonalPalette />;
    case MagicServices.RenderColortypeColors:
      return <Colors task={found.colortypeTask} />;
    case MagicServices.RenderPrints:
      return <Illustrations pictures={areLoaded ? found.prints : []} renderPrints />;
    case MagicServices.RenderFabrics:
      return <Illustrations pictures={areLoaded ? found.fabrics : []} />;
    case MagicServices.RenderClothes:
      return <Clothes items={found.clothingItems} suitsCount={found.suitsCount} />;
    case MagicServices.RenderLooks:
      return <Looks looks={found.looks} completeService={found.completeService} />;
    case MagicServices.RenderFinal:
      return <Final />;
    default:
      return null;
  }
}
