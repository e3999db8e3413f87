import { StyleSheet, View } from 'react-native';
import type { ColortypeTask } from '@/api/tasksAPI';
import { briefPalette, useFindColorType } from '@/colortype/colorTypes';
import { strings } from '@/i18n/strings';
import { getScreenSize } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ColortypePallete } from '../ColortypePallete';
import { Panel } from './pages';

const tileSize = (getScreenSize().width - 81) / 8;

type Props = { task: ColortypeTask; renderPersonalPalette?: boolean };

/** The colors of the face, or the clothes' colors that go with them. */
export function Colors({ task, renderPersonalPalette }: Props) {
  const styles = useStyles(tileStyles);
  const findColorType = useFindColorType();
  if (renderPersonalPalette)
    return (
      <Panel title={strings.colorsOfAppearance}>
        {task.ml_color_palette && <ColortypePallete pallete={task.ml_color_palette} tileSize={tileSize} />}
      </Panel>
    );
  return (
    <Panel title={strings.colorsOfClothes}>
      {briefPalette(findColorType(task.color_type_id))
        .slice(0, 8)
        .map((color, i) => (
          <View key={i} style={[styles.tile, { backgroundColor: color }]} />
        ))}
    </Panel>
  );
}

const tileStyles = ({ borderRadius }: Theme) =>
  StyleSheet.create({ tile: { width: tileSize, height: tileSize, borderRadius: borderRadius.extraSmall } });
