import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { snappingRows } from '../list/snapping';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

type Props = {
  values: readonly string[];
  value: string;
  onChange: (value: string) => void;
  /** What it sets, for screen readers. */
  'aria-label': string;
};

const rowHeight = 44;

/** A short list that the user turns: the value in the middle is chosen. Tapping a value turns to it. */
export function PickerWheel({ values, value, onChange, 'aria-label': label }: Props) {
  const styles = useStyles(wheelStyles);
  const list = useRef<ScrollView>(null);
  const place = values.indexOf(value);
  const snap = snappingRows(rowHeight);

  function follow(y: number) {
    const middle = values[Math.min(values.length - 1, Math.max(0, Math.round(y / rowHeight)))];
    if (middle !== value) onChange(middle);
  }
  return (
    <View role="radiogroup" aria-label={label} style={styles.wheel}>
      <View style={styles.middle} />
      <ScrollView
        ref={list}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        // it can't scroll before its layout
        onLayout={() => list.current?.scrollTo({ y: place * rowHeight, animated: false })}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        style={snap.scroll}
        contentContainerStyle={styles.rows}
      >
        {values.map((row, i) => (
          <Touchable
            key={row}
            role="radio"
            aria-checked={row === value}
            onPress={() => list.current?.scrollTo({ y: i * rowHeight, animated: true })}
            style={[styles.row, snap.cell]}
          >
            <Text style={[styles.text, row === value && styles.chosen]}>{row}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const wheelStyles = ({ colors, text, borderRadius }: Theme) =>
  StyleSheet.create({
    wheel: { flex: 1, height: 3 * rowHeight },
    middle: {
      position: 'absolute',
      top: rowHeight,
      left: 4,
      right: 4,
      height: rowHeight,
      borderRadius: borderRadius.small,
      backgroundColor: colors.white,
    },
    rows: { paddingVertical: rowHeight },
    row: { height: rowHeight, alignItems: 'center', justifyContent: 'center' },
    text: { ...text.header3.normal, color: colors.gray4 },
    chosen: { ...text.header2.bold },
  });
