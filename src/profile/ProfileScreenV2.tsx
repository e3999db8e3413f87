import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { MyStyleFormulaV2Content } from '@/styleformula/MyStyleFormulaV2Content';
import { Icon } from '@/ui/icons/Icon';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Avatar } from './Avatar';
import type { ProfileParams } from './screens';
import { SettingsBlocks } from './SettingsBlocks';
import { SignUpLogInBlock } from './SignUpLogInBlock';

/** The profile tab's first screen: who the user is, then the settings, or in an experiment the style formula. */
export default function ProfileScreenV2({ route }: ScreenProps<ProfileParams['profileScreenV2']>) {
  const { full_name, isLoggedIn } = useAccountContext();
  const showsFormula = useExperiments().styleFormulaInProfile.isVariantA;
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView edges={['top']} style={[styles.page, showsFormula && styles.grayPage]}>
      <NavBar title={strings.profileV2_title} hideBackButton={!route.params?.showNavBar}>
        {showsFormula && <SettingsButton />}
      </NavBar>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.user}>
          <Avatar />
          <Text role="heading" style={styles.name}>
            {full_name || strings.profileV2_you}
          </Text>
        </View>
        {!isLoggedIn() && <SignUpLogInBlock />}
        {showsFormula ? <MyStyleFormulaV2Content /> : <SettingsBlocks />}
      </ScrollView>
    </SafeAreaView>
  );
}

/** The gear in the header. */
function SettingsButton() {
  const { navigate } = useTypedNavigation();
  const styles = useStyles(pageStyles);
  return (
    <JitterTouchableOpacity
      aria-label={strings.settings}
      onPress={() => navigate(ScreenNames.profileSettings)}
      style={styles.gear}
    >
      <Icon name="settings" />
    </JitterTouchableOpacity>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    grayPage: { backgroundColor: colors.grayish },
    content: { gap: spacing.large, paddingVertical: spacing.medium },
    user: { alignItems: 'center', gap: spacing.small, paddingHorizontal: spacing.medium },
    name: { ...text.display, textAlign: 'center' },
    gear: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  });
