import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { StyleFormulaCardIcon } from '../StyleFormulaCardIcon';
import type { StyleFormulaCard } from './useStyleFormulaCards';

/** One part of the style formula as a row. The panel around it handles the press. */
export function StyleFormulaBannerCard({ type, description, icons }: StyleFormulaCard) {
  const styles = useStyles(rowStyles);
  return (
    <View style={styles.row}>
      <StyleFormulaCardIcon icons={icons} />
      <View style={styles.texts}>
        {type !== '' && <Text style={styles.type}>{type}</Text>}
        <Text style={styles.description}>{description.charAt(0).toUpperCase() + description.slice(1)}</Text>
      </View>
    </View>
  );
}

const rowStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
    texts: { flex: 1, gap: 2 },
    type: { ...text.tiny.uppercase, letterSpacing: 0.6, color: colors.gray6 },
    // keeps the place of a text that loads later
    description: { ...text.header4.normal, minHeight: text.header4.normal.lineHeight },
  });
