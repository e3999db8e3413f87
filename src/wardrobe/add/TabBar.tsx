import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props<Tab extends string> = {
  /** Each tab's title. */
  tabs: Record<Tab, string>;
  selected: Tab;
  onSelect: (tab: Tab) => void;
};

/** A row of tabs of equal width. */
export function TabBar<Tab extends string>({ tabs, selected, onSelect }: Props<Tab>) {
  const styles = useStyles(barStyles);
  return (
    <View role="tablist" style={styles.bar}>
      {(Object.keys(tabs) as Tab[]).map((tab) => (
        <Touchable
          key={tab}
          role="tab"
          aria-selected={tab === selected}
          onPress={() => onSelect(tab)}
          style={[styles.tab, tab === selected && styles.selected]}
        >
          <Text style={[styles.text, tab === selected && styles.selectedText]}>{tabs[tab]}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const barStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      margin: spacing.medium,
      marginBottom: 0,
      borderRadius: borderRadius.small,
      borderWidth: 1,
      borderColor: colors.black2,
      overflow: 'hidden',
    },
    tab: { flex: 1, alignItems: 'center', paddingVertical: spacing.small },
    selected: { backgroundColor: colors.black2 },
    text: { ...text.paragraph1.normal, fontWeight: '500', color: colors.black2 },
    selectedText: { color: colors.white },
  });
