import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useUnsentPhotos } from '@/api/unsentPhotos';
import { strings } from '@/i18n/strings';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { CloseButton, TransparentButton } from '@/ui/buttons';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { AddItemParams } from '../addItem';
import { closetPhotos } from '../parts/closetPhotos';
import { texts } from '../parts/texts';
import { maxPhotos, useFindGarments } from '../parts/useFindGarments';

type Props = {
  params: AddItemParams;
  /** Called before the photos are sent again. */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Photos whose garments haven't come into the closet. The user can send them again or discard them. */
export function UnsentGarments({ params, onRetry, style }: Props) {
  const styles = useStyles(cardStyles);
  const photos = useUnsentPhotos(closetPhotos).slice(0, maxPhotos);
  useEffect(() => closetPhotos.dropAnalyzed(), []); // the user is back from their garments
  const findGarments = useFindGarments(params);
  if (photos.length === 0) return null;

  function retry() {
    onRetry?.();
    findGarments(photos);
  }
  return (
    <View style={[styles.card, style]}>
      <Unrecorded style={styles.photos}>
        {photos.slice(0, 3).map((uri) => (
          <Image key={uri} source={{ uri }} alt="" style={styles.photo} />
        ))}
      </Unrecorded>
      <View style={styles.words}>
        <Text style={styles.text}>{photos.length > 1 ? texts.photosWait : texts.photoWaits}</Text>
        <TransparentButton text={strings.connectionButton} textStyles={styles.retry} onPress={retry} />
      </View>
      <CloseButton
        size={18}
        hitSlop
        color={styles.text.color}
        onPress={() => closetPhotos.drop(photos)}
        style={styles.close}
      />
    </View>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.tooltip,
    },
    photos: { flexDirection: 'row', columnGap: 4 },
    photo: { width: 36, height: 56, borderRadius: borderRadius.extraSmall, backgroundColor: colors.athensGray },
    words: { flex: 1, alignItems: 'flex-start', rowGap: spacing.extraSmall },
    text: { ...text.paragraph1.normal, color: colors.black2 },
    retry: { ...text.header4.normal, fontWeight: '600', textAlign: 'left', color: colors.primary },
    close: { alignSelf: 'flex-start' },
  });
