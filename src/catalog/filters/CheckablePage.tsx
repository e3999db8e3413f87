import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ListItem } from '@/ui/controls/ListItem';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { PagedList, type PagedListRef } from '@/ui/PagedList';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ClearButton } from '../parts/ClearButton';

export type Checkable = { key: string; title: string; isChecked: boolean; toggle: () => void };

interface Props {
  title: string;
  /** The placeholder of the search field. */
  placeholder: string;
  onSearch: (text: string) => void;
  entries: Checkable[];
  /** The entries are still loading. */
  isLoading: boolean;
  /** Undefined if there is nothing to clear. */
  onClear?: () => void;
  button: string;
  /** Undefined if there is nothing to apply. */
  onApply?: () => void;
}

/** A long list of entries to check, with a search. */
export function CheckablePage({ title, placeholder, onSearch, entries, isLoading, onClear, button, onApply }: Props) {
  const styles = useStyles(pageStyles);
  const list = useRef<PagedListRef>(null);
  function search(text: string) {
    onSearch(text);
    list.current?.scrollToOffset({ offset: 0 }); // the best matches come first
  }
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={title}>
        <ClearButton disabled={!onClear} onPress={onClear} />
      </NavBar>
      <SearchInput placeholder={placeholder} keyboardType="web-search" onChangeText={search} style={styles.search} />
      <View style={styles.list}>
        <PagedList
          ref={list}
          items={entries}
          state={isLoading ? 'loading' : 'ready'}
          keyOf={({ key }) => key}
          renderItem={({ title, isChecked, toggle }) => (
            <ListItem text={title} checkable checked={isChecked} onPress={toggle} />
          )}
        />
      </View>
      {onApply && <LargeButton text={button} textWeight="600" onPress={onApply} style={styles.button} />}
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    search: { marginHorizontal: spacing.mediumPlus, marginVertical: spacing.small },
    list: { flex: 1 },
    button: { margin: spacing.medium },
  });
