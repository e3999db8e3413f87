import { useCallback, useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { prefersReducedMotion } from '@/ui/motion/reducedMotion';
import { getScreenSize, moderateScale } from '@/ui/scale';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { ExampleQuery } from '../engine/chatAPI';
import { QueryText } from '../input/QueryText';

interface Props {
  prompts: readonly ExampleQuery[];
  onPress: (query: ExampleQuery) => void;
}

const rows = 3;
const repeats = 5;
const startOffset = 200;
/** Points per millisecond: the list moves by the window's width in 15 s. */
const speed = getScreenSize().width / 15_000;
/** Milliseconds after the user's last scrolling until the list moves on. */
const restMs = 120;

/** Rows of questions that move slowly across the screen, until the user scrolls them. */
export function PromptsList({ prompts, onPress }: Props) {
  const styles = useStyles(listStyles);
  const drift = useDrift();
  const all = Array.from({ length: repeats }, () => prompts).flat();
  const columns = Math.ceil(all.length / rows);
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      {...drift}
    >
      {Array.from({ length: rows }, (_, row) => (
        <View key={row} style={styles.row}>
          {all.slice(row * columns, (row + 1) * columns).map((query, n) => (
            <Touchable key={n} onPress={() => onPress(query)} style={styles.prompt}>
              <QueryText query={query} style={styles.text} />
              <Icon name="arrowUpRight" size={18} color={styles.arrow.color} />
            </Touchable>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/** Moves a list evenly towards its end. It stops while the user scrolls. */
function useDrift() {
  const list = useRef<ScrollView>(null);
  const place = useRef({ offset: startOffset, own: startOffset, end: 0, restUntil: 0 });

  useEffect(() => {
    if (prefersReducedMotion()) return;
    let frame = 0;
    let last = performance.now();
    function step(now: number) {
      const { current } = place;
      if (now > current.restUntil && current.offset < current.end) {
        current.offset = Math.min(current.offset + (now - last) * speed, current.end);
        current.own = current.offset;
        list.current?.scrollTo({ x: current.offset, animated: false });
      }
      last = now;
      frame = requestAnimationFrame(step);
    }
    frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, []);

  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    const { current } = place;
    if (Math.abs(x - current.own) < 2) return; // caused by our own scrolling
    Object.assign(current, { offset: x, own: x, restUntil: performance.now() + restMs });
  }, []);
  const onContentSizeChange = useCallback((width: number) => {
    place.current.end = width - getScreenSize().width;
  }, []);
  return { ref: list, onScroll, onContentSizeChange, scrollEventThrottle: 16, contentOffset: { x: startOffset, y: 0 } };
}

const listStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    list: { flexGrow: 0, width: '100%', height: 204, marginTop: moderateScale(24) },
    content: { flexDirection: 'column', rowGap: 8, paddingHorizontal: 16 },
    row: { flexDirection: 'row', columnGap: 8 },
    prompt: {
      height: moderateScale(50),
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 12,
      paddingHorizontal: 20,
      borderRadius: moderateScale(20),
      backgroundColor: colors.gray15,
    },
    text: { ...textSize(16) },
    arrow: { color: colors.carnation },
  });
