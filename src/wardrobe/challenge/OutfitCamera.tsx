import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomCamera } from '@/analysis/CustomCamera';
import { useShutter } from '@/analysis/useShutter';
import { pickPhotos } from '@/device/photoPicker';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { PhotosIcon } from '@/ui/icons/PhotosIcon';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The camera for a photo in the mirror. The user can choose one of their photos instead. */
export function OutfitCamera({ onPhoto }: { onPhoto: (photo: string) => void }) {
  const styles = useStyles(cameraStyles);
  const { bottom } = useSafeAreaInsets();
  const [isGiven, setIsGiven] = useState<boolean>();
  const { cameraRef, takePhoto } = useShutter({ onPhoto, onError: () => showError(strings.processingImageError) });

  async function choosePhoto() {
    try {
      const photos = await pickPhotos(1);
      if (!photos) return;
      if (photos[0]?.uri) onPhoto(photos[0].uri);
      else showError(strings.tryAnotherPhoto);
    } catch {
      showError(strings.tryAnotherPhoto);
    }
  }
  return (
    <View style={styles.page}>
      <CustomCamera
        cameraRef={cameraRef}
        cameraType="back"
        isPermissionGiven={Boolean(isGiven)}
        setIsPermissionGiven={setIsGiven}
      />
      {isGiven === false && <Text style={styles.noPermission}>{strings.noPermissions}</Text>}
      <View style={[styles.controls, { paddingBottom: bottom + styles.controls.padding }]}>
        <Touchable aria-label={strings.cameraWithGallery_gallery} onPress={choosePhoto} style={styles.library}>
          <PhotosIcon color={styles.disc.backgroundColor} />
        </Touchable>
        <Touchable aria-label={strings.takePhoto} disabled={!isGiven} onPress={takePhoto} style={styles.ring}>
          <View style={styles.disc} />
        </Touchable>
        <View style={styles.counterweight} />
      </View>
    </View>
  );
}

const ring = moderateScale(66);
const disc = moderateScale(54);

const cameraStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    noPermission: {
      ...text.header4.normal,
      position: 'absolute',
      top: '45%',
      left: spacing.large,
      right: spacing.large,
      textAlign: 'center',
      color: colors.white,
    },
    controls: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: spacing.medium,
      backgroundColor: `${colors.black}CC`,
    },
    library: {
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 24,
      backgroundColor: `${colors.black}CC`,
    },
    ring: {
      width: ring,
      height: ring,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: ring / 2,
      borderWidth: 3,
      borderColor: colors.white,
    },
    disc: { width: disc, height: disc, borderRadius: disc / 2, backgroundColor: colors.white },
    counterweight: { width: 48 },
  });
