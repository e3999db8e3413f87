import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { ToastContentWithSvg } from '@/ui/ToastContent';
import { useToastContext } from '@/ui/ToastProvider';

/** Says that an outfit was removed from the lists. */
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
      toastKey: `remove_outfit_message-${Math.random()}`, // "message" in the key shows the toast at the top
      backgroundColor: 'rgba(0, 0, 0, .7)',
      time: 3000,
    });
  return { showToast };
}
