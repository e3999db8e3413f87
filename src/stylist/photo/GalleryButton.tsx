import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { newestPhoto } from '@/device/photoLibrary';
import { strings } from '@/i18n/strings';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { Image } from '@/ui/Image';
import { PhotosIcon } from '@/ui/icons/PhotosIcon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = { isDark: boolean; hasCaption: boolean; onPress: () => void };

/** Opens the user's photos. It shows the newest one if the app may read it. */
export function GalleryButton({ isDark, hasCaption, onPress }: Props) {
  const styles = useStyles(buttonStyles);
  const [newest, setNewest] = useState<string | null>(null);
  useEffect(() => void newestPhoto().then(setNewest, () => {}), []);
  return (
    <Touchable aria-label={strings.cameraWithGallery_gallery} hitSlop={8} onPress={onPress} style={styles.button}>
      {newest && !isDark ? (
        <Unrecorded>
          <Image source={{ uri: newest }} alt="" style={styles.photo} />
        </Unrecorded>
      ) : (
        <View style={styles.photo}>
          <PhotosIcon size={30} color={isDark ? styles.onDark.color : styles.onLight.color} />
        </View>
      )}
      {hasCaption && <Text style={styles.caption}>{strings.cameraWithGallery_gallery}</Text>}
    </Touchable>
  );
}

const buttonStyles = ({ colors, text, borderRadius }: Theme) =>
  StyleSheet.create({
    button: { width: 56, marginHorizontal: -8, alignItems: 'center', rowGap: 2 },
    photo: {
      width: 40,
      height: 40,
      borderRadius: borderRadius.extraSmall,
      alignItems: 'center',
      justifyContent: 'center',
    },
    onDark: { color: colors.white },
    onLight: { color: colors.gray6 },
    caption: text.paragraph2.normal,
  });
