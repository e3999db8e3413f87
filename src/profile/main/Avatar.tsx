import { colorTypePictures } from 'assets/images/colorTypePictures';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { RetryableImage } from '@/ui/RetryableImage';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The user's own picture, or else a face in the colors of their color type. */
export function Avatar() {
  const { avatar, color_type_id, gender } = useAccountContext();
  const styles = useStyles(avatarStyles);
  const uri = avatar?.slices_info[2]?.url;
  const face = colorTypePictures[gender][color_type_id ?? 0];
  return (
    <Unrecorded style={styles.circle}>
      {uri ? (
        <RetryableImage source={{ uri }} style={styles.picture} />
      ) : face ? (
        <Image source={face} style={styles.picture} />
      ) : (
        <View style={styles.placeholder}>
          <Icon name="profile" size={48} />
        </View>
      )}
    </Unrecorded>
  );
}

const avatarStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    circle: { width: 112, height: 112, borderRadius: borderRadius.round, overflow: 'hidden' },
    picture: { width: '100%', height: '100%' },
    placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.linen2 },
  });
