import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { setEditPalette } from '@/state/actions';
import { useStore } from '@/state/hooks';
import { AddTile } from './palette/AddTile';
import { PaletteTile } from './palette/PaletteTile';
import { tileGrid } from './palette/tiles';
import { faceColors, withHash, withRemoved } from './paletteEdits';
import { useIndividualPalette } from './palettes';

/** The colors of the user's own face. A press removes a color for good; with `canAdd`, a button adds others instead. */
export function IndividualTiles({ canAdd = false }: { canAdd?: boolean }) {
  const { selectedColorTypeTask } = useAccountContext();
  const { colorTypes } = useHandbooksContext();
  const { navigate } = useTypedNavigation();
  const store = useStore();
  const colors = useIndividualPalette();

  const remove = (color: string) =>
    store.dispatch(setEditPalette(withRemoved(store.getState().editPalette, 'individual', [color])));
  const add = () =>
    navigate(ScreenNames.addColor, {
      individual: faceColors(selectedColorTypeTask),
      allColors: colorTypes.flatMap(({ color_palette = [] }) => color_palette.map(withHash)),
    });

  return (
    <View style={styles.grid}>
      {canAdd && <AddTile disabled={false} onPress={add} />}
      {colors.map((color, i) => (
        <PaletteTile key={i} color={color} onRemove={canAdd ? undefined : () => remove(color)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ grid: tileGrid });
