import { FlatList, StyleSheet } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { fadingFooterHeight } from '@/ui/FadingFooter';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ColorTypeRow } from './ColorTypeRow';
import { colorTypeRows } from './colorTypeRows';

type Props = {
  chosen: number | null;
  onChoose: (colorTypeId: number) => void;
  /** The address of the photo in the middle of each palette. Empty if there is none. */
  photo: string;
};

/** The palettes of all color types, each around the user's own face. */
export function ColortypePicker({ chosen, onChoose, photo }: Props) {
  const styles = useStyles(listStyles);
  const { staticResources, colorTypes } = useHandbooksContext();
  return (
    <FlatList
      data={colorTypeRows(staticResources.color_types.female, colorTypes)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ColorTypeRow {...item} photo={photo} isChosen={item.id === chosen} onChoose={() => onChoose(item.id)} />
      )}
      extraData={[chosen, photo]}
      initialNumToRender={3}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
}

const listStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    list: {
      alignItems: 'center',
      rowGap: spacing.extraLarge,
      paddingHorizontal: spacing.semiLarge,
      paddingBottom: fadingFooterHeight,
    },
  });
