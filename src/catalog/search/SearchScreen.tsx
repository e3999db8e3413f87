import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { CatalogType } from '@/state/enums';
import { useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { BackButton } from '@/ui/BackButton';
import { TransparentButton } from '@/ui/buttons';
import { SearchInput } from '@/ui/inputs/SearchInput';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CatalogFlatList } from '../parts/CatalogFlatList';
import { RecentSearches, RecentSearchesPlaceholder } from './RecentSearches';
import { ZaraWidget } from './ZaraWidget';

/** Newest first. */
const recentSearches = storedState<string[]>('catalogsearches');

const remember = (text: string) =>
  recentSearches.change((searches) => [text, ...(searches ?? []).filter((other) => other !== text)]);

/** Searches the items of all shops once the text is submitted. Until then it shows the former searches. */
export default function SearchScreen() {
  const styles = useStyles(pageStyles);
  const searches = useShared(recentSearches) ?? [];
  const [text, setText] = useState('');
  /** The time makes two searches for the same text differ, so that the second one sends a new request. */
  const [submitted, setSubmitted] = useState<{ text: string; time: number }>();

  function type(next: string) {
    setText(next);
    setSubmitted(undefined);
  }
  function submit() {
    const wanted = text.trim(); // phones' keyboards add a space after a suggested word
    if (!wanted) return;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.catalogItemSearch, { request: wanted });
    void remember(wanted);
    setSubmitted({ text: wanted, time: Date.now() });
  }
  function pick(search: string) {
    void remember(search);
    type(search);
  }
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <AboveKeyboard>
        <BackButton style={styles.back} />
        <View style={styles.row}>
          <SearchInput
            autoFocus
            keyboardType="web-search"
            value={text}
            onChangeText={type}
            onSubmitEditing={submit}
            style={styles.field}
          />
          <TransparentButton
            text={strings.cancel}
            textStyles={styles.cancel}
            onPress={() => (text ? type('') : Keyboard.dismiss())}
          />
        </View>
        {submitted ? (
          <CatalogFlatList
            key={submitted.time}
            catalogType={CatalogType.search}
            filtersForExactCatalogType={{ search_text: submitted.text }}
            header={/zara/i.test(submitted.text) && <ZaraWidget />}
          />
        ) : searches.length > 0 ? (
          <RecentSearches
            searches={searches}
            onRecentSearchPress={pick}
            clearSearches={() => void recentSearches.change(() => [])}
          />
        ) : (
          <RecentSearchesPlaceholder />
        )}
      </AboveKeyboard>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    back: { height: 44 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      marginBottom: spacing.small,
      paddingHorizontal: spacing.mediumPlus,
    },
    field: { flex: 1 },
    cancel: { ...text.paragraph1.normal, textTransform: 'none' },
  });
