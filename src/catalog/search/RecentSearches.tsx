import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { TransparentButton } from '@/ui/buttons';
import { PageScroll } from '@/ui/PageScroll';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  searches: string[];
  onRecentSearchPress: (search: string) => void;
  clearSearches: () => void;
}

/** The user's former searches. A press repeats one. */
export function RecentSearches({ searches, onRecentSearchPress, clearSearches }: Props) {
  const styles = useStyles(listStyles);
  return (
    <PageScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {strings.search_recentRequests}
        </Text>
        <TransparentButton text={strings.search_clearAll} textStyles={styles.clear} onPress={clearSearches} />
      </View>
      {searches.map((search, i) => (
        <JitterTouchableOpacity
          key={search}
          onPress={() => onRecentSearchPress(search)}
          style={[styles.row, i > 0 && styles.next]}
        >
          <Text numberOfLines={1} style={styles.text}>
            {search}
          </Text>
        </JitterTouchableOpacity>
      ))}
    </PageScroll>
  );
}

export function RecentSearchesPlaceholder() {
  const styles = useStyles(listStyles);
  return (
    <View style={styles.placeholder}>
      <Text style={styles.hint}>{strings.search_PlaceholderBody}</Text>
    </View>
  );
}

const listStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    list: { padding: spacing.mediumPlus },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: text.header4.normal,
    clear: { ...text.paragraph1.normal, color: colors.darkGray, textTransform: 'none' },
    row: { minHeight: 48, justifyContent: 'center' },
    next: { borderTopWidth: 1, borderTopColor: colors.gray1 },
    text: text.paragraph1.normal,
    placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.large },
    hint: { ...text.paragraph1.normal, textAlign: 'center', color: colors.darkGray },
  });
