import { StyleSheet } from 'react-native';
import { openUrl } from '@/device/links';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { settings } from '@/settings';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { FormPage } from '../parts/FormPage';
import type { ProfileParams } from '../screens';

/** Says that the mail is on its way, and leads back to the sign-in by e-mail. */
export default function SuccessOperationView({ route }: ScreenProps<ProfileParams['successOperation']>) {
  const { bodyText, buttonText, bottomText, state, email } = route.params;
  const { replace } = useTypedNavigation();
  const styles = useStyles(pageStyles);
  return (
    <FormPage header={<NavBar title="Restore password" />}>
      <Text style={styles.text}>{bodyText}</Text>
      <LargeButton
        text={buttonText}
        uppercase={false}
        onPress={() => replace(ScreenNames.unifiedEmailAuth, { state, email })}
      />
      {bottomText && (
        <Text style={styles.help}>
          {bottomText}
          <Text role="link" style={styles.address} onPress={() => openUrl(`mailto:${settings.supportEmail}`)}>
            {settings.supportEmail}
          </Text>
        </Text>
      )}
    </FormPage>
  );
}

const pageStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 22) },
    help: { ...text.paragraph1.normal },
    address: { color: colors.black, fontWeight: '500' },
  });
