import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { ToastContentWithSvg } from '@/ui/ToastContent';
import { useToastContext } from '@/ui/ToastProvider';

/** Tells that an outfit is gone from the lists. */
export function useOutfitRemovedToast() {
  const { showToastWithComponent } = useToastContext();
  const showToast = () =>
    showToastWithComponent({
      component: (
        <ToastContentWithSvg
          svgIcon={<Icon name="dislike" color="white" />}
          message={strings.outfitToastText}
          style={{ margin: 8 }}
        />
      ),
      toastKey: `remove_outfit_message-${Math.random()}`, // "message" in the key takes it to the top
      backgroundColor: 'rgba(0, 0, 0, .7)',
      time: 3000,
    });
  return { showToast };
}
