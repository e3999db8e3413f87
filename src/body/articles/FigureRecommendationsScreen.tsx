import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { usePagedList } from '@/api/usePagedList';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import { PagedList } from '@/ui/PagedList';
import { PageEnd } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { BodyParams } from '../screens';
import { ArticleText } from './ArticleText';
import { getArticles } from './articles';
import { FullScreenPicture } from './FullScreenPicture';

/** Advice on one problem of the user's figure, with pictures. */
export default function FigureRecommendationsScreen({ route }: ScreenProps<BodyParams['figureRecommendations']>) {
  const { figure_problem_id, title } = route.params;
  const load = useCallback(
    (_: number, signal: AbortSignal) => getArticles(figure_problem_id, signal),
    [figure_problem_id],
  );
  const articles = usePagedList(load);
  const [picture, setPicture] = useState<string>();
  const styles = useStyles(pageStyles);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyAnalysisRecommendations), []);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={title} />
      <PagedList
        {...articles}
        keyOf={({ figure_problem_solution_id }) => figure_problem_solution_id}
        renderItem={(article) => <ArticleText title={title} article={article} onPicturePress={setPicture} />}
        footer={<PageEnd />}
        contentContainerStyle={styles.content}
      />
      <FullScreenPicture uri={picture} onClose={() => setPicture(undefined)} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { paddingBottom: spacing.extraLarge },
  });
