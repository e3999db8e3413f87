import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LargeButton } from '@/ui/LargeButton';
import { useModal } from '@/ui/ModalProvider';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CloseOverPicture } from './parts/CloseOverPicture';
import { WelcomeSlide } from './WelcomeSlide';

/** The invitation to the style quiz. It opens by itself, once. */
export default function QuizFormulaModalContent() {
  const styles = useStyles(sheetStyles);
  const { setModalVisible } = useModal();
  const hide = () => setModalVisible(false);
  function begin() {
    hide();
    navigateByName(ScreenNames.quizStyleFormula, { skipWelcome: true });
  }
  return (
    <View style={styles.sheet}>
      <WelcomeSlide title={strings.quizModalWelcomeSlideTitle} texts={[strings.quizModalWelcomeSlideText]}>
        <LargeButton text={strings.letsDoIt} onPress={begin} />
        <LargeButton secondary text={strings.later} onPress={hide} style={styles.later} />
      </WelcomeSlide>
      <CloseOverPicture onPress={hide} />
    </View>
  );
}

const sheetStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    sheet: {
      width: '100%',
      height: '90%',
      overflow: 'hidden',
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    later: { borderColor: colors.white },
  });
