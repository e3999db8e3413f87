import { Image, type ImageSourcePropType, ScrollView, StyleSheet } from 'react-native';
import { Icon } from '../icons/Icon';
import { getScreenSize } from '../scale';
import { Body } from '../Text';
import { JitterTouchableOpacity } from '../Touchable';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

interface Props {
  tiles: { id: number; title: string; picture?: ImageSourcePropType }[];
  chosen: number | null;
  onChoose: (id: number) => void;
}

/** Pictures with their names, two in a row, to choose one. */
export function PictureTiles({ tiles, chosen, onChoose }: Props) {
  const styles = useStyles(tileStyles);
  return (
    <ScrollView contentContainerStyle={styles.tiles} role="radiogroup">
      {tiles.map(({ id, title, picture }) => {
        const isChosen = id === chosen;
        return (
          <JitterTouchableOpacity
            key={id}
            role="radio"
            aria-checked={isChosen}
            aria-label={title}
            onPress={() => onChoose(id)}
            style={[styles.tile, isChosen && styles.chosen]}
          >
            <Image source={picture} alt="" style={tilePicture} />
            <Body style={styles.title}>{title}</Body>
            {isChosen && <Icon name="check" color={styles.chosen.borderColor} style={styles.mark} />}
          </JitterTouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

export const tilePicture = { width: 150, height: 150, resizeMode: 'contain', flexShrink: 1 } as const;
const tileSize = getScreenSize().width / 2 - 19;

const tileStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 19 },
    tile: {
      width: tileSize,
      height: tileSize,
      alignItems: 'center',
      justifyContent: 'space-between',
      marginBottom: 4,
      borderWidth: 1,
      borderColor: colors.white,
      borderRadius: borderRadius.medium,
    },
    chosen: { borderColor: colors.primary },
    title: { marginBottom: 10, textAlign: 'center' },
    mark: { position: 'absolute', top: 12, right: 12 },
  });
