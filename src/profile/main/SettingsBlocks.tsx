import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { showDialog } from '@/device/dialog';
import { openStore } from '@/device/storeReview';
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

/** Rows for registered users only. */
function AccountBlock() {
  const { navigate } = useTypedNavigation();
  if (!useAccountContext().isLoggedIn()) return null;
  return (
    <>
      <ListItem icon="profile" text={strings.myInformation} onPress={() => navigate(ScreenNames.myInformation)} />
      <ListItem icon="lock" text={strings.changePassword} onPress={() => navigate(ScreenNames.changePassword)} />
    </>
  );
}

function HelpBlock() {
  const { navigate } = useTypedNavigation();
  const { profileFeedback, profileSayThanks, profile_settings_open_contact } = AnalyticsEventsEnum;
  return (
    <>
      <ListItem
        icon="chat"
        text={strings.sendUsFeedback}
        onPress={after(profileFeedback, () => navigate(ScreenNames.feedback))}
      />
      <ListItem icon="heart" text={strings.sayThanks} onPress={after(profileSayThanks, sayThanks)} />
      <ListItem
        icon="email"
        text={strings.contacts}
        onPress={after(profile_settings_open_contact, () => navigate(ScreenNames.contacts))}
      />
    </>
  );
}

/** Users can rate the app in the store here as often as they like. */
const sayThanks = () =>
  showDialog(strings.thanksAlert, undefined, [
    { text: strings.notNow, style: 'cancel' },
    { text: strings.rateNow, onPress: openStore },
  ]);

function OthersBlock() {
  const { navigate } = useTypedNavigation();
  const { profileTermsOfService, profilePrivacyPolicy, profilePromoCodes } = AnalyticsEventsEnum;
  return (
    <>
      <ListItem
        icon="terms"
        text={strings.termsOfService}
        onPress={after(profileTermsOfService, () => openLicense(LicenseType.service))}
      />
      <ListItem
        icon="privacy"
        text={strings.privacyPolicy}
        onPress={after(profilePrivacyPolicy, () => openLicense(LicenseType.privacy))}
      />
      <ListItem
        icon="coupon"
        text={strings.promoCodes}
        onPress={after(profilePromoCodes, () => navigate(ScreenNames.promo))}
      />
    </>
  );
}

/** Returns a press handler that reports the press, then acts. */
const after = (event: string, act: () => void) => () => {
  KivAnalytics.sendEvent(event);
  act();
};

const blocksStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    blocks: { gap: spacing.medium, paddingHorizontal: spacing.medium },
    block: { paddingHorizontal: spacing.medium, borderRadius: borderRadius.medium, backgroundColor: colors.grayish },
  });
