import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { ExclamationMark } from '@/ui/ExclamationMark';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { texts } from '../parts/texts';
import { DetectedPhotoAndDescription } from './DetectedPhotoAndDescription';
import { hasFailed, type Photo } from './useDetection';

/** Photos on which no garment was found. */
export function NotDetectedClothes({ items }: { items: Photo[] }) {
  return items.map(({ upload, number, result }) => (
    <View key={number}>
      <DetectedPhotoAndDescription
        index={number}
        thumbnail={upload.photo_url}
        problem={(result?.state === 'empty' && result.problem) || strings.detectedPhoto_undetected}
      />
      <ClothesNotDetectedError />
    </View>
  ));
}

function ClothesNotDetectedError() {
  const styles = useStyles(boxStyles);
  return (
    <View style={styles.box}>
      <Icon name="hanger" size={56} color={styles.icon.color} strokeWidth={1.2} />
      <Text style={styles.title}>{strings.noItemsFound}</Text>
    </View>
  );
}

/** Photos that couldn't be sent, and a button that sends them again. */
export function LostPhotos({ photos, onRetry }: { photos: Photo[]; onRetry: () => void }) {
  const styles = useStyles(boxStyles);
  const isRetrying = !photos.some(hasFailed);
  if (photos.length === 0) return null;
  return (
    <>
      {photos.map(({ upload, number }) => (
        <DetectedPhotoAndDescription
          key={number}
          index={number}
          thumbnail={upload.photo_url}
          problem={texts.notUploaded}
        />
      ))}
      <View style={[styles.box, styles.lost]}>
        <ExclamationMark size={32} />
        <LargeButton
          text={strings.connectionButton}
          isLoading={isRetrying}
          disabled={isRetrying}
          withReloadWhite={!isRetrying}
          iconBeforeTitle
          onPress={onRetry}
          style={styles.retry}
        />
      </View>
    </>
  );
}

const boxStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      height: 190,
      margin: spacing.medium,
      borderRadius: 12,
      alignItems: 'center',
      justifyContent: 'center',
      rowGap: spacing.small,
      backgroundColor: 'rgba(255, 224, 187, 0.6)',
    },
    icon: { color: colors.black2 },
    title: { ...text.header3.normal, ...textSize(21), fontWeight: '600' },
    lost: { height: undefined, flexDirection: 'row', columnGap: spacing.medium, padding: spacing.medium },
    retry: { flex: 1 },
  });
