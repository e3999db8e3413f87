import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LicenseType, openLicense } from '@/onboarding/legalPages';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OverlayedActivityIndicator } from '@/ui/OverlayedActivityIndicator';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AccountSettings } from './AccountSettings';
import { AppVersionUserId } from './AppVersionUserId';
import { ListItem } from './ListItem';

/** All rows of the settings. */
export function SettingsBlocks() {
  const [isLoading, setIsLoading] = useState(false);
  const styles = useStyles(blocksStyles);
  return (
    <View style={styles.blocks}>
      <OverlayedActivityIndicator visible={isLoading} />
      <View style={styles.block}>
        <AccountBlock />
        <HelpBlock />
        <OthersBlock />
      </View>
      <View style={styles.block}>
        <AccountSettings setIsLoading={setIsLoading} />
      </View>
      <AppVersionUserId />
    </View>
  );
}

/** What only a registered user has. */
function AccountBlock() {
  const { navigate } = useTypedNavigation();
  if (!useAccountContext().isLoggedIn()) return null;
  return <ListItem icon="lock" text={strings.changePassword} onPress={() => navigate(ScreenNames.changePassword)} />;
}

function HelpBlock() {
  const { navigate } = useTypedNavigation();
  function openContacts() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.profile_settings_open_contact);
    navigate(ScreenNames.contacts);
  }
  return <ListItem icon="email" text={strings.contacts} onPress={openContacts} />;
}

function OthersBlock() {
  function open(type: LicenseType, event: string) {
    KivAnalytics.sendEvent(event);
    openLicense(type);
  }
  const { profileTermsOfService, profilePrivacyPolicy } = AnalyticsEventsEnum;
  return (
    <>
      <ListItem
        icon="terms"
        text={strings.termsOfService}
        onPress={() => open(LicenseType.service, profileTermsOfService)}
      />
      <ListItem
        icon="privacy"
        text={strings.privacyPolicy}
        onPress={() => open(LicenseType.privacy, profilePrivacyPolicy)}
      />
    </>
  );
}

const blocksStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    blocks: { gap: spacing.medium, paddingHorizontal: spacing.medium },
    block: { paddingHorizontal: spacing.medium, borderRadius: borderRadius.medium, backgroundColor: colors.grayish },
  });
