import { type RefObject, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '../icons/Icon';
import { SmallBody } from '../Text';
import { Touchable } from '../Touchable';
import { useTheme } from '../UserThemeProvider';
import type { RefreshRowProps } from './RefreshRow';

const rowHeight = 44;
/** Points of pull after which letting go reloads the list. */
const enough = 60;
const hasMouse = globalThis.matchMedia?.('(hover: hover)').matches;

/**
 * Lists in a browser can't be pulled to reload. Instead a finger opens this row at their top, and users with a mouse
 * or a keyboard press it.
 */
export function RefreshRow({ isRefreshing, onRefresh }: RefreshRowProps) {
  const { colors } = useTheme();
  const row = useRef<View>(null);
  const [isFocused, setIsFocused] = useState(false);
  const pulled = usePull(row, onRefresh);
  const height = isRefreshing || hasMouse || isFocused ? rowHeight : pulled;
  return (
    <View ref={row} style={[styles.frame, { height }]}>
      <Touchable
        aria-label={strings.refresh}
        aria-busy={isRefreshing}
        onPress={onRefresh}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.row}
      >
        {isRefreshing ? (
          <ActivityIndicator color={colors.darkGray} />
        ) : (
          <>
            <Icon
              name="reload"
              size={14}
              color={colors.darkGray}
              style={{ transform: [{ rotate: `${pulled * 4}deg` }] }}
            />
            <SmallBody style={{ color: colors.darkGray }}>{strings.refresh}</SmallBody>
          </>
        )}
      </Touchable>
    </View>
  );
}

/** Returns how far a finger has pulled the list around `row` beyond its top. */
function usePull(row: RefObject<View | null>, onPulled: () => void) {
  const [pulled, setPulled] = useState(0);
  const action = useRef(onPulled);
  useEffect(() => {
    action.current = onPulled;
  });
  useEffect(() => {
    const list = scrollerOf(row.current as unknown as HTMLElement);
    if (!list) return;
    list.style.overscrollBehaviorY = 'contain'; // or the browser reloads the whole page
    let from: number | null = null;
    let distance = 0;
    const pull = (points: number) => setPulled((distance = Math.max(0, Math.min(points / 2, enough + 20))));
    const listeners = {
      touchstart: ({ touches }: TouchEvent) => (from = list.scrollTop <= 0 ? touches[0].clientY : null),
      touchmove: ({ touches }: TouchEvent) => from !== null && pull(touches[0].clientY - from),
      touchend() {
        if (distance >= enough) action.current();
        pull(0);
      },
      touchcancel: () => pull(0),
    };
    const names = Object.keys(listeners) as (keyof typeof listeners)[];
    for (const name of names) list.addEventListener(name, listeners[name], { passive: true });
    return () => {
      for (const name of names) list.removeEventListener(name, listeners[name]);
    };
  }, [row]);
  return pulled;
}

function scrollerOf(element: HTMLElement | null): HTMLElement | null {
  if (!element || /auto|scroll/.test(getComputedStyle(element).overflowY)) return element;
  return scrollerOf(element.parentElement);
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', justifyContent: 'flex-end' },
  row: { height: rowHeight, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
