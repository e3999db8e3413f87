import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/device/platform';
import { OverlayedActivityIndicator } from '@/ui/OverlayedActivityIndicator';
import { spacing } from '@/ui/theme';
import { AuthButton } from './AuthButton';
import { askSocialAccount, type Mode, modes, type SocialAuthPayload } from './socialAccounts';

interface Props {
  /** Signs in to our backend with the account. The screen stays covered until the promise resolves. */
  provideAuthByService: (account: SocialAuthPayload) => Promise<void>;
  /** The buttons, from top to bottom. */
  order?: readonly Mode[];
  /** Without it there is no e-mail button. */
  emailPressHandler?: () => void;
  /** For the Google and e-mail buttons only. */
  buttonStyle?: StyleProp<ViewStyle>;
}

/** Buttons to sign in with Google, Apple or e-mail. Apple's is shown on iPhones only. */
export function AppleGoogleAuthBlock({
  provideAuthByService,
  order = allModes,
  emailPressHandler,
  buttonStyle,
}: Props) {
  const [isBusy, setIsBusy] = useState(false);

  async function signIn(mode: keyof typeof askSocialAccount) {
    if (isBusy) return;
    setIsBusy(true);
    const account = await askSocialAccount[mode]().catch(() => null);
    if (account) await provideAuthByService(account);
    setIsBusy(false);
  }

  const shown = order.filter((mode) => (mode === modes.APPLE ? isIOS : mode !== modes.EMAIL || emailPressHandler));
  if (shown.length === 0) return null;
  return (
    <View style={styles.block}>
      <OverlayedActivityIndicator visible={isBusy} />
      {shown.map((mode) => (
        <AuthButton
          key={mode}
          mode={mode}
          style={buttonStyle}
          onPress={() => (mode === modes.EMAIL ? emailPressHandler?.() : void signIn(mode))}
        />
      ))}
    </View>
  );
}

const allModes = [modes.APPLE, modes.GOOGLE, modes.EMAIL];

const styles = StyleSheet.create({ block: { alignSelf: 'stretch', gap: spacing.small } });
