import { StyleSheet, View } from 'react-native';
import { showDialog } from '@/device/dialog';
import { pickPhoto } from '@/device/photoPicker';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { showError } from '@/state/events';
import { Icon } from '@/ui/icons/Icon';
import { labels } from '@/ui/labels';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Avatar } from './Avatar';

/** The user's picture, with a pencil button to change it. */
export function ProfileAvatar() {
  const { navigate } = useTypedNavigation();
  const styles = useStyles(avatarStyles);

  async function chooseFromLibrary() {
    try {
      const photo = await pickPhoto();
      if (photo) navigate(ScreenNames.changeAvatar, { uri: photo.uri });
    } catch {
      showError(strings.somethingWentWrong);
    }
  }
  const askForSource = () =>
    showDialog(strings.profileV2_selectPhotoTitle, undefined, [
      { text: strings.profileV2_takePhoto, onPress: () => navigate(ScreenNames.changeAvatar) },
      { text: strings.profileV2_chooseFromLibrary, onPress: () => void chooseFromLibrary() },
      { text: strings.profileV2_cancelTitle, style: 'cancel' },
    ]);

  return (
    <View>
      <Avatar />
      <JitterTouchableOpacity
        aria-label={`${labels.edit}: ${strings.profileV2_selectPhotoTitle}`}
        onPress={askForSource}
        style={styles.corner}
      >
        <View style={styles.pencil}>
          <Icon name="edit" size={16} />
        </View>
      </JitterTouchableOpacity>
    </View>
  );
}

const avatarStyles = ({ colors, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    corner: {
      position: 'absolute',
      right: -6,
      bottom: -6,
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
    },
    pencil: { ...elevation[3], padding: 8, borderRadius: borderRadius.round, backgroundColor: colors.white },
  });
