import { type Key, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useNativeDriver } from './motion/nativeDriver';
import { prefersReducedMotion } from './motion/reducedMotion';
import { useFocusOnTurn } from './motion/useFocusOnTurn';

interface Props {
  /** The page that shows or is about to. */
  page: number;
  /** Whether a change of the page slides. */
  isAnimated?: boolean;
  /** One for each page. */
  keys: readonly Key[];
  /** Draws a page; `isInPlace` while it stands still in the window. */
  renderPage: (page: number, isInPlace: boolean) => ReactNode;
}

const turnMs = 300;

/** Pages as wide as the window, side by side. Only the app turns them, never a finger. */
export function Pager({ page, isAnimated = true, keys, renderPage }: Props) {
  const { width } = useWindowDimensions();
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
      <Animated.View style={[styles.pages, { transform: [{ translateX: Animated.multiply(place, -width) }] }]}>
        {keys.map((key, i) => (
          <Page key={key} place={i} distance={Math.abs(i - page)} isLeaving={i === arrivedAt && i !== page}>
            {renderPage(i, i === page && i === arrivedAt)}
          </Page>
        ))}
      </Animated.View>
    </View>
  );
}

interface PageProps {
  place: number;
  /** How many pages it is away from the one that shows. */
  distance: number;
  /** It can still be seen, but no longer be used. */
  isLeaving: boolean;
  children: ReactNode;
}

/** Drawn before its turn comes, and kept with all it holds. */
function Page({ place, distance, isLeaving, children }: PageProps) {
  const [isDrawn, setIsDrawn] = useState(false);
  if (distance <= 1 && !isDrawn) setIsDrawn(true);
  const isCurrent = distance === 0;
  const page = useRef<View>(null);
  useFocusOnTurn(page, isCurrent);
  return (
    <View
      ref={page}
      aria-hidden={!isCurrent}
      style={[
        styles.page,
        { left: `${place * 100}%`, pointerEvents: isCurrent ? 'auto' : 'none' },
        !isCurrent && !isLeaving && styles.unseen,
      ]}
    >
      {isDrawn && children}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0, width: '100%' },
  unseen: { display: 'none' },
});
