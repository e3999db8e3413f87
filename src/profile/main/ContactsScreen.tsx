import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openUrl } from '@/device/links';
import { strings } from '@/i18n/strings';
import { settings } from '@/settings';
import { NavBar } from '@/ui/NavBar';
import { Palette } from '@/ui/Palette';
import { Subtitle, Text } from '@/ui/Text';
import { textSize } from '@/ui/typography';

/** Our e-mail address. */
export default function ContactsScreen() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <NavBar title={strings.contactInformation} />
      <View style={styles.middle}>
        <Subtitle>{strings.welcome}</Subtitle>
        <Text role="link" onPress={() => openUrl(`mailto:${settings.supportEmail}`)} style={styles.address}>
          {settings.supportEmail}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  address: {
    fontFamily: 'Oswald',
    fontWeight: '300',
    ...textSize(32, 48),
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: Palette.carnation,
  },
});
