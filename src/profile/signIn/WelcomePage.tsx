import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { TransparentButton } from '@/ui/buttons';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useKeyboardState } from '@/ui/useKeyboardState';
import { useStyles } from '@/ui/useStyles';
import { FormPage } from '../parts/FormPage';
import { AppleGoogleAuthBlock } from './AppleGoogleAuthBlock';
import type { SocialAuthPayload } from './socialAccounts';

interface Props {
  /** Shown in the header while the keyboard is open, because the heading may be out of sight. */
  title: string;
  heading: string;
  onSkip?: () => void;
  onSocialSignIn: (account: SocialAuthPayload) => Promise<void>;
  children: ReactNode;
  footer: ReactNode;
}

/**
 * The layout of log-in and registration: the buttons for Google and Apple above, the form for an e-mail address below.
 */
export function WelcomePage({ title, heading, onSkip, onSocialSignIn, children, footer }: Props) {
  const isTyping = useKeyboardState().isOpen;
  const styles = useStyles(pageStyles);
  const header = (
    <View style={styles.header}>
      <Text style={styles.title}>{isTyping && title}</Text>
      {onSkip && <TransparentButton text={strings.skip} onPress={onSkip} textStyles={styles.skip} />}
    </View>
  );
  return (
    <FormPage endsInFields header={header} footer={footer}>
      <Image source={require('../../../assets/images/TitleBar/TitleIcon.png')} style={styles.logo} />
      <Text role="heading" style={styles.heading}>
        {heading.replace(/ *\n */, '\n')}
      </Text>
      <AppleGoogleAuthBlock provideAuthByService={onSocialSignIn} />
      <AuthDivider />
      {children}
    </FormPage>
  );
}

/** The word "or" between two lines. */
function AuthDivider() {
  const styles = useStyles(pageStyles);
  return (
    <View style={styles.divider}>
      <View style={styles.line} />
      <Text style={styles.or}>or</Text>
      <View style={styles.line} />
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      minHeight: spacing.navBarHeight,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.medium,
    },
    title: { ...text.header3.bold },
    skip: { ...text.header4.normal, textTransform: 'none', color: colors.darkGray },
    logo: { width: 78, height: 65, alignSelf: 'center', resizeMode: 'contain' },
    heading: { ...text.display, textAlign: 'center' },
    divider: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    line: { flex: 1, height: 1, backgroundColor: colors.gray5 },
    or: { ...text.paragraph1.normal, color: colors.darkGray },
  });
