import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { useModal } from '@/ui/ModalProvider';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import type { BodyParams } from '../screens';
import { BodyTypeAndMeasurementsBlock } from './BodyTypeAndMeasurementsBlock';
import { RecommendationsBlock } from './RecommendationsBlock';

/** The user's body type and measurements, and how to dress for them. */
export default function FigureAndFitScreen({ route }: ScreenProps<BodyParams['figureAndFit']>) {
  const { isElevateMode = false, fromScreen } = route.params ?? {};
  const { setModalVisible } = useModal();
  const goBack = useGoBack();
  const styles = useStyles(pageStyles);

  function leave() {
    goBack();
    if (isElevateMode) setModalVisible(true);
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.bodyAndShapeAnalysis} onBackButtonPress={leave} />
      <ScrollView contentContainerStyle={styles.content}>
        <BodyTypeAndMeasurementsBlock fromScreen={fromScreen} />
        <RecommendationsBlock />
      </ScrollView>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { gap: spacing.large, padding: spacing.medium, paddingBottom: spacing.extraLarge },
  });
