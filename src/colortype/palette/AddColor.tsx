import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { setEditPalette } from '@/state/actions';
import { useStore } from '@/state/hooks';
import { LargeButton as KeyboardLargeButton } from '@/ui/KeyboardLargeButton';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import { editsOf, paletteKind, toggleColor, withEdits, without } from '../paletteEdits';
import type { AddColorParams } from '../screens';
import { ColorButton } from './ColorButton';
import { pageMargin, tileGap } from './tiles';

/** Colors of all color types, to add to a palette. Changes are kept only by the Save button. */
export default function AddColor({ route }: ScreenProps<AddColorParams>) {
  const { allColors, individual, addColorsToLocalPalette } = route.params;
  const kind = paletteKind(individual);
  const store = useStore();
  const goBack = useGoBack();
  const styles = useStyles(pageStyles);
  const [edits, setEdits] = useState(() => {
    const { added, removed } = editsOf(store.getState().editPalette, kind);
    return { added: without(removed, added), removed };
  });
  const [hasChosen, setHasChosen] = useState(false);

  function choose(color: string) {
    setEdits((current) => toggleColor(current, color));
    setHasChosen(true);
  }

  function save() {
    const record = withEdits(store.getState().editPalette, kind, edits);
    store.dispatch(setEditPalette(record));
    addColorsToLocalPalette?.(record.add?.individual ?? []);
    setHasChosen(false);
    goBack();
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.addColor_title} />
      <FlatList
        accessibilityLabel="colortypePalette"
        data={allColors}
        extraData={edits}
        numColumns={5}
        keyExtractor={(_, i) => String(i)}
        renderItem={({ item }) => (
          <ColorButton color={item} isSelected={edits.added.includes(item)} onPress={() => choose(item)} />
        )}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
      />
      <KeyboardLargeButton text={strings.addColor_save} bottomBar disabled={!hasChosen} onPress={save} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    list: { gap: tileGap, paddingVertical: spacing.small },
    row: { gap: tileGap, paddingHorizontal: pageMargin },
  });
