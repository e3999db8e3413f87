import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { type StyleFormulaCard, useStyleFormulaCards } from './banner/useStyleFormulaCards';
import { StyleFormulaCardIconHorizontal } from './StyleFormulaCardIcon';

/** The parts of the user's style formula as a row of chips. */
export function StyleFormulaHorizontal() {
  const { cardsConfig } = useStyleFormulaCards();
  const styles = useStyles(rowStyles);
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {cardsConfig.map((card) => (
        <StyleFormulaItem key={card.type} card={card} />
      ))}
    </ScrollView>
  );
}

/** One part of the style formula as a chip. */
export function StyleFormulaItem({ card }: { card: StyleFormulaCard }) {
  const styles = useStyles(rowStyles);
  return (
    <View style={styles.chip}>
      <StyleFormulaCardIconHorizontal icons={card.icons} />
      <Text style={styles.text}>{card.description}</Text>
    </View>
  );
}

const rowStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: { gap: spacing.extraSmall, paddingHorizontal: spacing.medium },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.extraSmall,
      padding: spacing.ultraSmall,
      paddingRight: spacing.medium,
      borderRadius: borderRadius.round,
      backgroundColor: colors.gray25,
    },
    text: { ...textSize(14), fontWeight: '500', textTransform: 'capitalize', color: colors.black1 },
  });
