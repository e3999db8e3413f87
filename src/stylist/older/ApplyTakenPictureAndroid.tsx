import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { fitPhoto } from '@/device/photo';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { showError } from '@/state/events';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { ApplyPictureParams } from '../screens';

/** Shows a picture once more, before the user is asked what it shows. */
export default function ApplyTakenPictureAndroid({ route }: ScreenProps<ApplyPictureParams>) {
  const { image, handlePick } = route.params;
  const styles = useStyles(pageStyles);
  const { navigate } = useTypedNavigation();
  async function accept() {
    const photo = await fitPhoto(image, { max: 1200, quality: 0.95 }).catch(() => null);
    if (!photo) return showError(strings.addItemsWithCards_resizeError);
    navigate(ScreenNames.categoryPickForImage, { image: photo.uri, handlePick: handlePick(photo.uri) });
  }
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.bar}>
        <DarkCloseButton />
        <JitterTouchableOpacity aria-label={strings.done} onPress={accept} style={styles.accept}>
          <Icon name="check" />
        </JitterTouchableOpacity>
      </View>
      <Image source={{ uri: image }} contentFit="contain" style={styles.picture} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    bar: {
      height: 60,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.extraSmall,
    },
    accept: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    picture: { width: '100%', height: '70%' },
  });
