import { StyleSheet, View } from 'react-native';
import { RetryableImage } from '@/ui/RetryableImage';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useStyleTypes } from '../useStyleTypes';

/** Three outfits that show what a style type is like. */
export function StyleTypePictures({ archetypeId }: { archetypeId: number | null }) {
  const styles = useStyles(rowStyles);
  const { picturesOf } = useStyleTypes();
  return (
    <View style={styles.row}>
      {picturesOf(archetypeId)
        .slice(0, 3)
        .map((uri) => (
          <RetryableImage key={uri} source={{ uri }} contentFit="contain" style={styles.picture} />
        ))}
    </View>
  );
}

const rowStyles = ({ spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      justifyContent: 'center',
      gap: spacing.extraSmall,
      minHeight: 160,
    },
    picture: { flexShrink: 1, width: 100, height: 160, borderRadius: borderRadius.extraSmall },
  });
