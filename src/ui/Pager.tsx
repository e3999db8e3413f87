import { type Key, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { besideWindow } from './motion/besideWindow';
import { useNativeDriver } from './motion/nativeDriver';
import { prefersReducedMotion } from './motion/reducedMotion';
import { useFocusOnTurn } from './motion/useFocusOnTurn';

interface Props {
  /** The current page, or the one that is being turned to. */
  page: number;
  /** Whether a change of page slides. */
  isAnimated?: boolean;
  /** One for each page. */
  keys: readonly Key[];
  /** Renders a page. `isInPlace` is true while the page stands still in the window. */
  renderPage: (page: number, isInPlace: boolean) => ReactNode;
}

const turnMs = 300;

/** Pages as wide as the window, side by side. Only the app turns them; they can't be swiped. */
export function Pager({ page, isAnimated = true, keys, renderPage }: Props) {
  const [place] = useState(() => new Animated.Value(page));
  const [arrivedAt, setArrivedAt] = useState(page);

  useEffect(() => {
    const duration = isAnimated && !prefersReducedMotion() ? turnMs : 0;
    Animated.timing(place, { toValue: page, duration, easing: Easing.out(Easing.cubic), useNativeDriver }).start(
      ({ finished }) => finished && setArrivedAt(page),
    );
  }, [page, isAnimated, place]);

  return (
    <View style={styles.window}>
      {keys.map((key, i) => (
        <Page key={key} i={i} place={place} distance={Math.abs(i - page)} isLeaving={i === arrivedAt && i !== page}>
          {renderPage(i, i === page && i === arrivedAt)}
        </Page>
      ))}
    </View>
  );
}

interface PageProps {
  i: number;
  /** The number of the page in the window; a fraction while a page is being turned. */
  place: Animated.Value;
  /** How many pages it is away from the current one. */
  distance: number;
  /** Still visible, but no longer usable. */
  isLeaving: boolean;
  children: ReactNode;
}

/**
 * Is rendered as soon as the page next to it is current, and then keeps its state. Each page is moved by itself, not
 * all of them in one row: Android scrolls nothing that lies outside the bounds of a parent view, even when that parent
 * has been moved into place.
 */
function Page({ i, place, distance, isLeaving, children }: PageProps) {
  const [isDrawn, setIsDrawn] = useState(false);
  if (distance <= 1 && !isDrawn) setIsDrawn(true);
  const isCurrent = distance === 0;
  const page = useRef<View>(null);
  const { width } = useWindowDimensions();
  const translateX = Animated.multiply(Animated.subtract(i, place), width);
  useFocusOnTurn(page, isCurrent);
  return (
    <Animated.View
      ref={page}
      aria-hidden={!isCurrent}
      style={[
        StyleSheet.absoluteFill,
        { pointerEvents: isCurrent ? 'auto' : 'none', transform: [{ translateX }] },
        !isCurrent && !isLeaving && (distance === 1 ? besideWindow : styles.unseen),
      ]}
    >
      {isDrawn && children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  unseen: { display: 'none' },
});
