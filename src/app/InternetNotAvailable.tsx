import NetInfo from '@react-native-community/netinfo';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useNetworkProviderContext } from '@/api/NetworkProvider';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { Body, Header } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Covers the app when it was started offline, until there is a connection. */
export function InternetNotAvailable() {
  const { isLaunchedWithoutNetwork, setIsNetworkAvailable } = useNetworkProviderContext();
  const styles = useStyles(pageStyles);
  if (!isLaunchedWithoutNetwork) return null;

  const tryAgain = () =>
    NetInfo.refresh().then(
      ({ isConnected }) => setIsNetworkAvailable(Boolean(isConnected)),
      () => {},
    );
  return (
    <View aria-modal role="dialog" aria-label={strings.internetNotAvailable_title} style={styles.cover}>
      <SafeAreaView style={styles.page}>
        <View style={styles.middle}>
          <Image
            source={require('../../assets/images/noConnection.png')}
            alt=""
            loading="eager"
            style={styles.picture}
          />
          <Header style={styles.text}>{strings.internetNotAvailable_title}</Header>
          <Body style={styles.text}>{strings.internetNotAvailable_text}</Body>
        </View>
        <LargeButton
          secondary
          withReload
          iconBeforeTitle
          text={strings.internetNotAvailable_button}
          onPress={tryAgain}
        />
      </SafeAreaView>
    </View>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.black2 },
    page: { flex: 1, padding: spacing.medium },
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.medium },
    picture: { width: 240, height: 200 },
    text: { color: colors.white, textAlign: 'center' },
  });
