import type { StyleProp, ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { useHint } from '@/state/hint';
import { Icon } from '@/ui/icons/Icon';
import { NotificationBanner } from './NotificationBanner';

export const useEditHint = () => useHint('isNotificationBannerInSubscriptionLooksEditeModeVisible', 'false');

/**
 * A hint for the first time that an outfit is edited. It stands below the picture, because it would cover the buttons
 * there.
 */
export function EditHint({ style }: { style?: StyleProp<ViewStyle> }) {
  const hint = useEditHint();
  if (!hint.isDue) return null;
  return (
    <NotificationBanner text={strings.changeAnyItem} onPress={hint.close} style={style}>
      <Icon name="syncing" size={18} color="white" />
    </NotificationBanner>
  );
}
