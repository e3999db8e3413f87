import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Heart } from '@/looks/Heart';
import type { ScreenProps } from '@/navigation/registry';
import { CatalogType } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CatalogFlatList } from '../parts/CatalogFlatList';
import { useFilter } from '../parts/useFilter';
import type { CatalogParams } from '../screens';

const catalogType = CatalogType.minCatalogFigureProblem;

/** Clothes that help with one problem of the figure. */
export default function FigureScreen({ route }: ScreenProps<CatalogParams['figureView']>) {
  const { title, figure_problem_solution_id } = route.params;
  const styles = useStyles(pageStyles);
  const { resetFiltersAndReturn } = useFilter();
  const rest = useEffectEvent(resetFiltersAndReturn);
  useEffect(() => rest(), []);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.catalogView, { catalogType }), []);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={title}>
        <Heart />
      </NavBar>
      <CatalogFlatList catalogType={catalogType} filtersForExactCatalogType={{ figure_problem_solution_id }} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });
