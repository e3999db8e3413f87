import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { closeFeedbackTip } from '@/looks/feedbackTip';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const pictures = {
  FEMALE: require('../../../assets/images/styleProfileUpdated.png'),
  MALE: require('../../../assets/images/men/styleProfileUpdated.png'),
};

/** Thanks the user for an answer for which there is no setting. */
export default function OutfitsQuestionsResultScreen() {
  const styles = useStyles(pageStyles);
  const { gender } = useAccountContext();
  const { navigate, popToTop } = useTypedNavigation();
  function finish() {
    closeFeedbackTip();
    popToTop();
  }
  return (
    <SafeAreaView style={styles.page}>
      <DarkCloseButton style={styles.close} />
      <View style={styles.middle}>
        <Image source={pictures[gender]} contentFit="contain" style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {strings.styleProfileUpdated}
        </Text>
      </View>
      <View style={styles.buttons}>
        <LargeButton text={strings.gotItExclamation} onPress={finish} />
        <LargeButton secondary text={strings.seeMyStyleProfile} onPress={() => navigate(ScreenNames.myStyleFormula)} />
      </View>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    close: { alignSelf: 'flex-end', marginRight: spacing.extraSmall },
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.large, padding: spacing.medium },
    buttons: { gap: spacing.small, padding: spacing.medium },
    picture: { width: '100%', height: 200 },
    title: { ...text.display, textAlign: 'center' },
  });
