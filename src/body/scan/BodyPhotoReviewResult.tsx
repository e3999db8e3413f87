import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { replaceByName, useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { Image } from '@/ui/Image';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { BodyParams } from '../screens';

/** Shows the photo that was just taken. If the user keeps it, the next step replaces the camera. */
export default function BodyPhotoReviewResult({ route }: ScreenProps<BodyParams['bodyPhotoReviewResult']>) {
  const { frontPhoto, sidePhoto, ...mode } = route.params;
  const { goBack } = useTypedNavigation();
  const styles = useStyles(pageStyles);

  function keep() {
    const { body_scan_photo1_done, body_scan_photo2_done } = AnalyticsEventsEnum;
    KivAnalytics.sendEvent(sidePhoto ? body_scan_photo2_done : body_scan_photo1_done, {
      is_by_myself_mode: mode.isSelfie,
    });
    goBack();
    if (sidePhoto) replaceByName('processBodyPhotos', { ...mode, frontPhoto, sidePhoto });
    else replaceByName('bodyCamera', { ...mode, frontPhotoPath: frontPhoto });
  }

  return (
    <SafeAreaView style={styles.page}>
      <NavBar />
      <Unrecorded style={styles.photo}>
        <Image source={{ uri: sidePhoto ?? frontPhoto }} contentFit="contain" style={styles.photo} />
      </Unrecorded>
      <View style={styles.buttons}>
        <JitterTouchableOpacity onPress={goBack} style={styles.button}>
          <Text style={styles.text}>{strings.reshoot}</Text>
        </JitterTouchableOpacity>
        <JitterTouchableOpacity onPress={keep} style={styles.button}>
          <Text style={styles.text}>{strings.done}</Text>
        </JitterTouchableOpacity>
      </View>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    photo: { flex: 1 },
    buttons: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: spacing.medium },
    button: { padding: spacing.medium },
    text: text.header3.normal,
  });
