import { type Ref, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';
import { Input } from './Input';

type Entry = { id: string; title: string };
type Props = TextInputProps & {
  /** What there is to choose from. */
  dataset: readonly Entry[];
  onSelect: (entry: Entry) => void;
  ref?: Ref<TextInput>;
};

/** Milliseconds that the list stays open after the field has lost focus: a tap on the list first takes the focus. */
const leaveMs = 160;
const mostShown = 50;
/** The space above the list, plus its greatest height. */
const listRoom = 4 + 300;

/** A text field that suggests matching entries. Any other text can be typed as well. */
export function AutocompleteInput({ dataset, onSelect, onFocus, onBlur, ref, ...input }: Props) {
  const styles = useStyles(inputStyles);
  const [isOpen, setIsOpen] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  function open() {
    clearTimeout(leaving.current);
    setIsOpen(true);
  }
  const typed = (input.value ?? '').toLowerCase();
  const fitting = isOpen ? dataset.filter(({ title }) => title.toLowerCase().includes(typed)).slice(0, mostShown) : [];
  return (
    <View style={[styles.box, fitting.length > 0 && styles.openBox]}>
      <Input
        {...input}
        ref={ref}
        onFocus={(event) => {
          open();
          onFocus?.(event);
        }}
        onPressIn={open} // on a phone the field keeps the focus after a choice
        onBlur={(event) => {
          leaving.current = setTimeout(() => setIsOpen(false), leaveMs);
          onBlur?.(event);
        }}
      />
      {fitting.length > 0 && (
        <View style={styles.room}>
          <ScrollView keyboardShouldPersistTaps="always" nestedScrollEnabled style={styles.list}>
            {fitting.map((entry) => (
              <Touchable
                key={entry.id}
                onPress={() => {
                  setIsOpen(false);
                  onSelect(entry);
                }}
                style={styles.row}
              >
                <Text style={styles.text}>{entry.title}</Text>
              </Touchable>
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

const inputStyles = ({ colors, text, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    box: { zIndex: 1, pointerEvents: 'box-none' },
    // The list lies over the fields below and doesn't move them: hence the negative margin. It has to lie inside this
    // box, as Android scrolls only what lies inside its parent views, and it needs the elevation, as Android draws
    // elevated fields over it otherwise.
    openBox: { marginBottom: -listRoom, elevation: elevation[5].elevation },
    room: { height: listRoom, paddingTop: 4, pointerEvents: 'box-none' },
    list: {
      ...elevation[3],
      flexGrow: 0,
      borderRadius: borderRadius.extraSmall,
      backgroundColor: colors.background,
    },
    row: { padding: 12, borderBottomWidth: 1, borderColor: colors.gray29 },
    text: text.paragraph1.normal,
  });
