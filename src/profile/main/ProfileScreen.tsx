import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { toggleProfileNavBar } from '@/state/actions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { StyleFormulaBanner } from '@/styleformula/StyleFormulaBanner';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDayOnFocus } from '@/telemetry/pushTags';
import { NavBar } from '@/ui/NavBar';
import { OverlayedActivityIndicator } from '@/ui/OverlayedActivityIndicator';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AccountSettings } from './AccountSettings';
import { AppVersionUserId } from './AppVersionUserId';
import { NavBarDevButtonView } from './NavBarDevButtonView';
import { ProfileAvatar } from './ProfileAvatar';
import { SettingsButton } from './SettingsButton';
import { SignUpLogInBlock } from './SignUpLogInBlock';

/** The profile's older version: the user, their style formula, and the buttons to sign out and delete the account. */
export default function ProfileScreen() {
  const { full_name, isLoggedIn } = useAccountContext();
  const canGoBack = useAppSelector(({ isProfileNavBarVisible }) => isProfileNavBarVisible);
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const styles = useStyles(pageStyles);

  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.profileView), []);
  useSendTagOncePerDayOnFocus(OneSignalTags.lastOpenProfile);
  useFocusEffect(useCallback(() => () => void dispatch(toggleProfileNavBar(false)), [dispatch]));

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <OverlayedActivityIndicator visible={isLoading} />
      <NavBar title={strings.myProfile} customLeftComponent={canGoBack ? undefined : <DeveloperCorner />}>
        <SettingsButton />
      </NavBar>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.user}>
          <ProfileAvatar />
          <Text role="heading" style={styles.name}>
            {full_name || 'You'}
          </Text>
        </View>
        <StyleFormulaBanner />
        {!isLoggedIn() && <SignUpLogInBlock />}
        <View style={styles.block}>
          <AccountSettings setIsLoading={setIsLoading} />
        </View>
        <AppVersionUserId />
      </ScrollView>
    </SafeAreaView>
  );
}

/** Always a `View`, even if empty, so that the title stays in the middle. */
const DeveloperCorner = () => (
  <View>
    <NavBarDevButtonView />
  </View>
);

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { gap: spacing.large, padding: spacing.medium },
    user: { alignItems: 'center', gap: spacing.small },
    name: { ...text.display, textAlign: 'center' },
    block: { paddingHorizontal: spacing.medium, borderRadius: borderRadius.medium, backgroundColor: colors.grayish },
  });
