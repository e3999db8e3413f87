import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { isIOS } from '@/device/platform';
import { afterwards } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { Palette } from './Palette';
import { JitterTouchableOpacity } from './Touchable';
import { useTheme } from './UserThemeProvider';
import { useGoBack } from './useGoBack';

const leastShownMs = 600;
/** iPhones don't close a window that is still fading in: if the screen below goes meanwhile, it would stay for good. */
const animationType = isIOS ? 'none' : 'fade';

interface Props {
  visible: boolean;
  /** After `patienceMs`, a tap or Android's back button leaves the screen. */
  goBackOnPress?: boolean;
  /** Milliseconds until the user can leave. */
  patienceMs?: number;
  style?: ModalProps['style'];
}

/** Covers the whole screen and takes every touch while something is under way. */
export function OverlayedActivityIndicator({ visible, goBackOnPress = false, patienceMs = 7000, style }: Props) {
  const { colors } = useTheme();
  const isShown = useCalmVisibility(visible);
  const mayGoBack = useLostPatience(visible && goBackOnPress, patienceMs);
  const goBack = useGoBack();
  const leave = mayGoBack ? goBack : undefined;
  return (
    <Modal
      transparent
      animationType={animationType}
      visible={isShown}
      onRequestClose={leave}
      style={style}
      aria-label={strings.loading}
    >
      <View style={styles.veil} />
      <JitterTouchableOpacity style={styles.screen} onPress={leave}>
        <View style={styles.box}>
          <ActivityIndicator size="large" color={colors.primary} accessibilityLabel={strings.loading} />
        </View>
      </JitterTouchableOpacity>
    </Modal>
  );
}

/** Shows at once. When it has been there for less than 600 ms, it hides 600 ms later: a short flash would startle. */
function useCalmVisibility(visible: boolean) {
  const [isShown, setIsShown] = useState(visible);
  const shownAt = useRef(0);
  if (visible && !isShown) setIsShown(true);
  useEffect(() => {
    if (visible) {
      shownAt.current = Date.now();
      return;
    }
    const wait = Date.now() - shownAt.current > leastShownMs ? 0 : leastShownMs;
    const timer = setTimeout(() => setIsShown(false), wait);
    return () => clearTimeout(timer);
  }, [visible]);
  return isShown;
}

/** Becomes true after `patienceMs` of waiting, and then stays true. */
function useLostPatience(isWaiting: boolean, patienceMs: number) {
  const [isLost, setIsLost] = useState(false);
  useEffect(() => {
    if (isWaiting) afterwards(() => setIsLost(true), patienceMs);
  }, [isWaiting, patienceMs]);
  return isLost;
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Palette.black, opacity: 0.5 },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Palette.voidColor,
  },
});
