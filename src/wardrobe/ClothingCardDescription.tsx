import { StyleSheet, View } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { ClothingSmallItemBarPriceRow } from '@/catalog/ItemTexts';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import { TruncatedText } from '@/ui/TruncatedText';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** What a shop says about an item. */
export function ClothingCardDescription({ clothingItem }: { clothingItem: ClothingItem }) {
  const { title, brand, description } = clothingItem;
  return (
    <Description title={title} brand={brand?.title} text={description ?? ''}>
      <ClothingSmallItemBarPriceRow clothingItem={clothingItem} />
    </Description>
  );
}

type Words = { title?: string | null; brand?: string | null; description?: string | null };

/** What the user has written about their garment. Shows nothing if they have written nothing. */
export const ShotDescription = ({ title, brand, description }: Words) =>
  title || brand || description ? <Description title={title} brand={brand} text={description} /> : null;

type Props = { title?: string | null; brand?: string | null; text?: string | null; children?: React.ReactNode };

function Description({ title, brand, text, children }: Props) {
  const styles = useStyles(descriptionStyles);
  return (
    <View style={styles.box}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {brand ? <Text style={styles.brand}>{brand}</Text> : null}
      {children}
      {text ? (
        <Text style={styles.details}>
          {strings.details}
          <TruncatedText originText={text} />
        </Text>
      ) : null}
    </View>
  );
}

const descriptionStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    box: { rowGap: 6, marginBottom: spacing.large },
    title: text.header3.normal,
    brand: text.header4.normal,
    details: { ...text.header4.normal, fontWeight: '500', marginTop: spacing.small },
  });
