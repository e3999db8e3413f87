import { StyleSheet, View } from 'react-native';
import { Checkmark as CheckmarkBadge } from '@/ui/CheckmarkBadge';
import { Image } from '@/ui/Image';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { Photo } from './useDetection';

/** The photos being analyzed, with a mark on those that are done. */
export function PhotosOnTheirWay({ photos }: { photos: Photo[] }) {
  const styles = useStyles(photoStyles);
  return (
    <View style={styles.photos} aria-hidden>
      {photos.map(({ upload, number, result }) => (
        <View key={number}>
          <Image source={{ uri: upload.photo_url }} alt="" style={[styles.photo, !result && styles.waiting]} />
          <CheckmarkBadge active={result?.state === 'found'} style={styles.mark} />
        </View>
      ))}
    </View>
  );
}

const photoStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    photos: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: spacing.small,
      padding: spacing.large,
    },
    photo: { width: 54, height: 72, borderRadius: borderRadius.extraSmall, backgroundColor: colors.athensGray },
    waiting: { opacity: 0.45 },
    mark: { top: -7, right: -7 },
  });
