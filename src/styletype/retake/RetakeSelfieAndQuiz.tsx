import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { useModal } from '@/ui/ModalProvider';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { RetakeParams } from '../screens';
import { StepsToSelfie } from './StepsToSelfie';
import { StepsToStyleType } from './StepsToStyleType';

/**
 * The long retake of the style type: body type, height, a selfie and the quiz. This screen opens twice, before the
 * selfie and after it. The profile doesn't change before the user has chosen between the old type and the new one.
 */
export default function RetakeSelfieAndQuiz({ route }: ScreenProps<RetakeParams | undefined>) {
  const { openModalOnGoBack, afterPhotoAnalysis, handleATChanged } = route.params ?? {};
  const styles = useStyles(pageStyles);
  const { goBack } = useTypedNavigation();
  const { setModalVisible } = useModal();

  function leave() {
    goBack();
    if (openModalOnGoBack) setModalVisible(true);
  }

  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.styleTypeAnalysis} onBackButtonPress={leave} textStyle={styles.title} />
      {afterPhotoAnalysis ? (
        <StepsToStyleType {...{ afterPhotoAnalysis, handleATChanged }} />
      ) : (
        <StepsToSelfie handleATChanged={handleATChanged} />
      )}
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white }, title: text.header3.bold });
