import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Asks anonymous users to sign in: without that, their data is lost with the phone. */
export function SignUpLogInBlock() {
  const { navigate } = useTypedNavigation();
  const styles = useStyles(blockStyles);
  function logIn() {
    navigate(ScreenNames.login);
    KivAnalytics.profileLogin();
  }
  return (
    <View style={styles.block}>
      <LargeButton text={strings.signUpLogIn} uppercase={false} withArrow onPress={logIn} />
    </View>
  );
}

const blockStyles = ({ spacing }: Theme) => StyleSheet.create({ block: { paddingHorizontal: spacing.medium } });
