import { ScrollView, StyleSheet, View } from 'react-native';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { Article } from './articles';

interface Props {
  /** What the article is about. */
  title: string;
  article: Article;
  /** Called with the address of the picture in its full size. */
  onPicturePress: (uri: string) => void;
}

const pictureHeight = 220;

export function ArticleText({ title, article: { pieces, images }, onPicturePress }: Props) {
  const styles = useStyles(articleStyles);

  function draw(number: number) {
    const slices = images.find(({ image_number }) => image_number === number)?.slices_info ?? [];
    const shown = slices.find(({ title }) => title === 'middle');
    const origin = slices.find(({ title }) => title === 'origin') ?? shown;
    if (!shown || !origin) return null;
    const width = (pictureHeight * shown.width) / shown.height || 0;
    return (
      <Touchable key={number} aria-label={`${title} ${number}`} onPress={() => onPicturePress(origin.url)}>
        <RetryableImage source={{ uri: shown.url }} style={[styles.picture, { width }]} />
      </Touchable>
    );
  }

  return (
    <View style={styles.article}>
      {pieces.map((piece, i) => {
        if (Array.isArray(piece)) {
          return (
            <ScrollView
              key={i}
              horizontal
              scrollsToTop={false}
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.gallery}
            >
              {piece.map(({ number }) => draw(number))}
            </ScrollView>
          );
        }
        if (piece.type === 'shop') return null;
        return (
          <Text key={i} role={piece.type === 'boldText' ? 'heading' : undefined} style={styles[piece.type]}>
            {piece.body}
          </Text>
        );
      })}
    </View>
  );
}

const articleStyles = ({ text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    article: { marginBottom: spacing.medium },
    text: {
      ...text.header4.normal,
      fontWeight: '400',
      ...textSize(16, 24),
      marginTop: 13,
      marginHorizontal: spacing.medium,
    },
    boldText: { ...text.header4.normal, fontWeight: '700', marginTop: 13, marginHorizontal: spacing.medium },
    gallery: {
      paddingTop: spacing.medium,
      paddingBottom: spacing.extraSmall,
      gap: spacing.ultraSmall,
      paddingHorizontal: spacing.medium,
    },
    picture: { height: pictureHeight, borderRadius: borderRadius.small },
  });
