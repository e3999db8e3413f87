import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Picture } from '@/api/account';
import { isIOS } from '@/device/platform';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { useModal } from '@/ui/ModalProvider';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { touchSlop } from '@/ui/touchSlop';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { ShareModal } from '../share/ShareModal';
import { buttonSize, roundButton } from './roundButton';

interface Props {
  lookPreview?: Picture;
  /** White with a dark icon, for use on pictures. */
  light?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shares an outfit's picture under the app's name. Not on Android. */
export function ShareButton({ lookPreview, light = false, style }: Props) {
  const styles = useStyles(shareStyles);
  const { colors } = useTheme();
  const { setupModal } = useModal();
  const navigation = useTypedNavigation();
  const image = lookPreview?.slices_info[0]?.url;
  if (!isIOS || !image) return null;

  function share(address: string) {
    const from = getCurrentRoute(navigation)?.name;
    const imageName = getImageName(address);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitsSharingView, { from });
    setupModal({
      element: <ShareModal image={address} imageName={imageName} from={from} />,
      modalType: `share${imageName}`,
    });
  }
  return (
    <JitterTouchableOpacity
      aria-label={strings.share}
      hitSlop={touchSlop(buttonSize)}
      onPress={() => share(image)}
      style={[styles.button, light && styles.light, style]}
    >
      <Icon name="share" size={16} color={light ? colors.black2 : colors.white} />
    </JitterTouchableOpacity>
  );
}

/** The id in the picture's address, or else a random name. */
export const getImageName = (address: string) =>
  address && (/looks\/([0-9a-f-]+)\.jpeg/.exec(address)?.[1] ?? String(Math.random()));

const shareStyles = (theme: Theme) =>
  StyleSheet.create({
    button: { ...roundButton(theme), backgroundColor: theme.colors.black2 },
    light: roundButton(theme),
  });
