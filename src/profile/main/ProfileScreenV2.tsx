import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { useExperiments } from '@/state/experiments';
import { MyStyleFormulaV2Content } from '@/styleformula/MyStyleFormulaV2Content';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { ProfileParams } from '../screens';
import { NavBarDevButtonView } from './NavBarDevButtonView';
import { ProfileAvatar } from './ProfileAvatar';
import { SettingsBlocks } from './SettingsBlocks';
import { SettingsButton } from './SettingsButton';
import { SignUpLogInBlock } from './SignUpLogInBlock';

/** The profile tab's first screen: the user, then the settings or, by experiment, the style formula. */
export default function ProfileScreenV2({ route }: ScreenProps<ProfileParams['profileScreenV2']>) {
  const { full_name, isLoggedIn } = useAccountContext();
  const showsFormula = useExperiments().styleFormulaInProfile.isVariantA;
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView edges={['top']} style={[styles.page, showsFormula && styles.grayPage]}>
      <NavBar title={strings.profileV2_title} hideBackButton={!route.params?.showNavBar}>
        <View style={styles.buttons}>
          <NavBarDevButtonView />
          {showsFormula && <SettingsButton />}
        </View>
      </NavBar>
      <PageScroll contentContainerStyle={styles.content}>
        <View style={styles.user}>
          <ProfileAvatar />
          <Text role="heading" style={styles.name}>
            {full_name || strings.profileV2_you}
          </Text>
        </View>
        {!isLoggedIn() && <SignUpLogInBlock />}
        {showsFormula ? <MyStyleFormulaV2Content /> : <SettingsBlocks />}
      </PageScroll>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    buttons: { flexDirection: 'row', alignItems: 'center' },
    grayPage: { backgroundColor: colors.grayish },
    content: { gap: spacing.large, paddingVertical: spacing.medium },
    user: { alignItems: 'center', gap: spacing.small, paddingHorizontal: spacing.medium },
    name: { ...text.display, textAlign: 'center' },
  });
