import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type HostInstance,
  Modal,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type View,
  type ViewStyle,
} from 'react-native';
import { onBack } from '@/device/back';
import { AboveKeyboard } from '../AboveKeyboard';
import { useIsNewestSheet } from '../inFront';
import { draggable, useDrag } from '../motion/useDrag';
import { useSlide } from '../motion/useSlide';
import { BannerStack } from '../notifications/BannerStack';
import { ToastStack } from '../toasts/ToastStack';

type Props = {
  isOpen: boolean;
  /** Neither a tap beside the sheet nor a swipe nor the back button closes it. */
  isLocked?: boolean;
  onDismiss: () => void;
  onSwipe: () => void;
  /** Called when the sheet has left the window. */
  onGone: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A sheet that is pulled down by more points than this closes. */
const swipeThreshold = 50;

/** Slides in from below over the whole app, follows the finger down and slides out again. */
export function Sheet({ isOpen, isLocked = false, onDismiss, onSwipe, onGone, style, children }: Props) {
  const { height } = useWindowDimensions();
  const page = useRef<View>(null); // fills the window; its first child is the sheet that the user sees
  const slide = useSlide({ isOpen, outOfSight: () => height - topOfFirstChild(page.current), onGone });
  const [name, setName] = useState<string>();
  const isInFront = useIsNewestSheet();
  const canClose = isOpen && !isLocked;

  const dragHandlers = useDrag({
    value: slide.offset,
    axis: 'y',
    range: [0, Infinity],
    slop: 10, // by then a list in the sheet has taken the swipes that are meant for it
    isOff: !canClose,
    mayStart: (event) => !isScrolledDown(event, page.current),
    onRelease(pulledBy, velocity) {
      slide.slideBack(velocity);
      const isOnItsWayBack = velocity < -200;
      if (pulledBy > swipeThreshold && !isOnItsWayBack) onSwipe(); // closing goes on at the speed of the swipe
    },
  });

  const dismiss = () => {
    if (canClose) onDismiss();
  };
  useEffect(() => {
    if (!isOpen) return;
    return onBack(() => {
      if (!isLocked) onDismiss();
      return true;
    });
  }, [isOpen, isLocked, onDismiss]);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={dismiss}
      aria-label={name}
      onShow={() => setName(headingOf(page.current))}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: slide.openness }]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={dismiss}
      />
      <AboveKeyboard style={[styles.page, !isOpen && styles.leaving]}>
        <Animated.View
          ref={page}
          style={[styles.page, styles.sheet, style, slide.style]}
          onAccessibilityEscape={dismiss}
          {...dragHandlers}
        >
          {children}
        </Animated.View>
      </AboveKeyboard>
      {isInFront && (
        <>
          <ToastStack />
          <BannerStack />
        </>
      )}
    </Modal>
  );
}

const topOfFirstChild = (page: View | null) => (page?.firstElementChild as HostInstance | null)?.offsetTop ?? 0;

/** The dialog's name, which browsers announce. Phones read out the first text in the dialog instead. */
const headingOf = (page: unknown) =>
  (page as HTMLElement | null)?.querySelector?.('h1, h2, [role="heading"]')?.textContent ?? undefined;

/** Whether the finger touches a list that isn't at its top. Then a swipe down scrolls that list. */
function isScrolledDown({ target }: GestureResponderEvent, page: View | null) {
  let element = target as unknown as HostInstance['parentElement'];
  for (; element && element !== page; element = element.parentElement) if (element.scrollTop > 0) return true;
  return false;
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  page: { flex: 1, pointerEvents: 'box-none' },
  leaving: { pointerEvents: 'none' }, // the first press has already had its effect
  sheet: { justifyContent: 'flex-end', ...draggable },
});
