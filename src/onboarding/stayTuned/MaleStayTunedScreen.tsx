import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useCustomAsyncStorage } from '@/state/keyValue';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useNoWayBack } from '../useNoWayBack';
import { MaleEmailInput } from './MaleEmailInput';
import { StayTuned } from './StayTuned';

/** Tells men that their version is still to come, and asks for an e-mail address to notify them. */
export default function MaleStayTunedScreen() {
  const [sentEmail, setSentEmail] = useCustomAsyncStorage('maleEmailSent');
  const styles = useStyles(pageStyles);
  useNoWayBack();
  return (
    <SafeAreaView style={styles.page}>
      <NavBar />
      {sentEmail ? <StayTuned /> : <MaleEmailInput onSent={setSentEmail} />}
    </SafeAreaView>
  );
}

const pageStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
  });
