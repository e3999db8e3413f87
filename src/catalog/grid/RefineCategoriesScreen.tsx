import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ClearButton } from '../parts/ClearButton';
import { useCatalogContext } from '../useCatalogContext';
import { CatalogFilterArrowRow } from './CatalogFilterArrowRow';
import { type RefineRow, useRefineRows } from './refineRows';
import { useBackToCatalog } from './useBackToCatalog';

/** Chooses the category that the newer catalog shows. If a category has several parts, a press lists them first. */
export default function RefineCategoriesScreen() {
  const styles = useStyles(pageStyles);
  const { setAllFilters } = useCatalogContext();
  const [everything, ...others] = useRefineRows();
  const [parts, setParts] = useState<RefineRow[]>();
  const close = useBackToCatalog();
  function choose(row: RefineRow) {
    setAllFilters(row.choice);
    close();
  }
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.categories}>
        <ClearButton onPress={() => choose(everything)} />
      </NavBar>
      <ScrollView>
        {(parts ?? [everything, ...others]).map((row) => (
          <CatalogFilterArrowRow
            key={row.title}
            text={row.title}
            onPress={() => (row.parts ? setParts(row.parts) : choose(row))}
          />
        ))}
      </ScrollView>
      <LargeButton text={strings.showResults} onPress={close} style={styles.button} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    button: { margin: spacing.medium },
  });
