import { type ComponentProps, useState } from 'react';
import { findSlice } from '@/api/findSlice';
import type { Shot } from '@/api/records';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { useExperiments } from '@/state/experiments';
import { createStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { ToastContent } from '@/ui/ToastContent';
import { useToastContext } from '@/ui/ToastProvider';
import { keepShot } from './parts/keepShot';

type Props = {
  shot: Shot;
  /** Called with the garment once it is in the closet, or with undefined when that failed. */
  onAdd?: (kept?: Shot) => void;
  isFromOnboarding?: boolean;
  style?: ComponentProps<typeof LargeButton>['style'];
  /** These override the button's own properties. */
  buttonSettings?: Partial<ComponentProps<typeof LargeButton>>;
};

/** Puts a garment into the user's closet. The request isn't cancelled when the user leaves the screen. */
export function AddToWardrobeButton({ shot, onAdd, isFromOnboarding = false, style, buttonSettings }: Props) {
  const navigation = useTypedNavigation();
  const { addingItemToCloset } = useExperiments();
  const { showToastWithComponent } = useToastContext();
  const [isBusy, setIsBusy] = useState(false);

  async function add() {
    const from = getCurrentRoute(navigation)?.name;
    setIsBusy(true);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeAddItemFinal, { fromScreen: from });
    const kept = await keepShot(shot);
    setIsBusy(false);
    onAdd?.(kept);
    if (!kept) return;
    const category_id = kept.item.ml_category_group_id;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.addItemToWardrobe, { from, category_id });
    if (!isFromOnboarding) void createStorage(AsyncStorageKeys.askToRateShotAdded).setItem('true');
    if (addingItemToCloset.value || isFromOnboarding) {
      const picture = findSlice(kept.item.slices_info, 49)?.url;
      showToastWithComponent({
        component: <ToastContent imageSource={picture} message={strings.addedToWardrobe} />,
        time: 1000,
        toastKey: `wardrobe_message_toast-${Math.random()}`,
      });
    }
  }

  return (
    <LargeButton
      text={strings.addToWardrobe}
      isLoading={isBusy}
      loaderColor="#FFF"
      onPress={isBusy ? undefined : add}
      style={style}
      {...buttonSettings}
    />
  );
}
