import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { PictureSlide } from './slides';

/** The last page of the analysis with a white sheet. */
export default function ColorAnalysisResultScreen() {
  const styles = useStyles(pageStyles);
  const { pop } = useTypedNavigation();
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <ScrollView>
        <PictureSlide
          picture={require('../../../assets/images/faceWithLandmarks2.png')}
          title={strings.colorAnalysisResult_title}
          texts={[strings.colorAnalysisResult_text2, strings.colorAnalysisResult_text3]}
        />
      </ScrollView>
      <LargeButton
        text={strings.colorAnalysisResult_button}
        withCheckmark
        onPress={() => pop()}
        style={styles.button}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white }, button: { margin: spacing.medium } });
