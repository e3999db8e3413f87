import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shuffle } from '@/general/lists';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { ExampleQuery } from '../engine/chatAPI';
import { QueryText } from './QueryText';

interface Props {
  /** Questions that the user hasn't asked yet. */
  exampleQueries: readonly ExampleQuery[];
  onSelect?: (query: ExampleQuery) => void;
}

const count = 3;
const pick = (queries: readonly ExampleQuery[]) => (queries.length < count ? [] : shuffle(queries).slice(0, count));

/** Three questions that can be asked with one press. */
export function SuggestionBlock({ exampleQueries, onSelect }: Props) {
  const styles = useStyles(blockStyles);
  const [picked, setPicked] = useState(() => pick(exampleQueries));
  // the questions were loaded later
  if (!picked.length && exampleQueries.length >= count) setPicked(pick(exampleQueries));
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text style={styles.title}>{strings.suggestionBlock_title}</Text>
        <Touchable onPress={() => setPicked(pick(exampleQueries))} style={styles.refresh}>
          <Icon name="reload" size={16} />
          <Text style={styles.refreshText}>{strings.suggestionBlock_refresh}</Text>
        </Touchable>
      </View>
      {picked.map((query) => (
        <Touchable key={String(query)} onPress={() => onSelect?.(query)} style={styles.row}>
          <QueryText query={query} numberOfLines={1} style={styles.query} />
          <Icon name={typeof query === 'string' ? 'arrowUpRight' : 'edit'} size={18} color={styles.arrow.color} />
        </Touchable>
      ))}
    </View>
  );
}

const blockStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    block: { height: 190, flexShrink: 1, overflow: 'hidden', paddingHorizontal: spacing.medium },
    head: { flexDirection: 'row', alignItems: 'center', marginBottom: 6 },
    title: { flex: 1, ...textSize(14), opacity: 0.5 },
    refresh: {
      height: 32,
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 8,
      paddingHorizontal: 12,
      borderRadius: 16,
      backgroundColor: colors.gray15,
    },
    refreshText: { ...textSize(14), fontWeight: '500' },
    row: {
      height: 48,
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 8,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.gray21,
    },
    query: { flex: 1, ...textSize(16) },
    arrow: { color: colors.carnation },
  });
