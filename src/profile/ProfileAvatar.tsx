import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showDialog } from '@/device/dialog';
import { pickPhoto } from '@/device/photoPicker';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { Icon } from '@/ui/icons/Icon';
import { labels } from '@/ui/labels';
import { latePart } from '@/ui/latePart';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Avatar } from './Avatar';

const ChangeAvatar = latePart(async () => (await import('./avatar/ChangeAvatar')).ChangeAvatar);

/** The user's picture, with a pencil to change it. */
export function ProfileAvatar() {
  /** A photo to be cut out, or the camera that takes one. */
  const [source, setSource] = useState<'camera' | { uri: string }>();
  const styles = useStyles(avatarStyles);

  async function chooseFromLibrary() {
    try {
      const photo = await pickPhoto();
      if (photo) setSource(photo);
    } catch {
      showError(strings.somethingWentWrong);
    }
  }
  const askForSource = () =>
    showDialog(strings.profileV2_selectPhotoTitle, undefined, [
      { text: strings.profileV2_takePhoto, onPress: () => setSource('camera') },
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
      {source && <ChangeAvatar source={source} onClose={() => setSource(undefined)} />}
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
