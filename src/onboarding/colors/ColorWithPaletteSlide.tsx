import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { faceColors } from '@/colortype/paletteEdits';
import { useColorType } from '@/colortype/palettes';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ResultButtons } from './ResultButtons';

/** The user's color type with the colors of their own face. English in every language. */
export function ColorWithPaletteSlide({ onContinue, onRedo }: { onContinue: () => void; onRedo: () => void }) {
  const styles = useStyles(slideStyles);
  const { selectedColorTypeTask } = useAccountContext();
  const colors = faceColors(selectedColorTypeTask);
  const rows = [colors.slice(0, 4), colors.slice(4)].filter(({ length }) => length > 0);
  return (
    <View style={styles.slide}>
      <View style={styles.middle}>
        <View style={styles.box}>
          <View style={styles.icon}>
            <Icon name="palette" size={32} />
          </View>
          <Text style={styles.label}>Your Color Type</Text>
          <Text style={styles.name}>{useColorType()?.title}</Text>
          {rows.map((row, i) => (
            <View key={i} style={styles.row}>
              {row.map((color, place) => (
                <View key={place} style={[styles.color, { backgroundColor: color }]} />
              ))}
            </View>
          ))}
        </View>
      </View>
      <ResultButtons text="Continue" onPress={onContinue} otherText="Re-do analysis" onOtherPress={onRedo} />
    </View>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, alignSelf: 'stretch' },
    middle: { flex: 1, justifyContent: 'center' },
    box: {
      alignItems: 'center',
      gap: spacing.small,
      padding: spacing.large,
      borderRadius: borderRadius.large,
      backgroundColor: colors.gray17,
    },
    icon: { padding: spacing.medium, borderRadius: borderRadius.round, backgroundColor: colors.laimonFresh },
    label: { ...text.paragraph1.normal, color: colors.gray6 },
    name: { ...text.display, marginBottom: spacing.small, textAlign: 'center' },
    row: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between', gap: spacing.ultraSmall },
    color: { flexGrow: 0, flexShrink: 1, width: 56, aspectRatio: 1, borderRadius: borderRadius.small },
  });
