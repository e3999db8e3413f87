import { StyleSheet, View } from 'react-native';
import { findSlice } from '@/api/findSlice';
import type { UserClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { MatchBanner } from '@/stylist/MatchBanner';
import { useJudgedShot } from '@/stylist/useJudgedShot';
import { RetryableImage } from '@/ui/RetryableImage';
import { getScreenSize } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The address of the garment's picture, large enough for the whole window. */
export const getImageForOnboarding = ({ slices_info }: UserClothingItem) =>
  findSlice(slices_info, getScreenSize().width + 1)?.url ?? '';

/** Whether the garment suits the user. */
export function MatchSlide({ garment }: { garment: UserClothingItem }) {
  const styles = useStyles(cardStyles);
  const { shot, error } = useJudgedShot(garment.image_id);
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <RetryableImage
          source={{ uri: getImageForOnboarding(garment) }}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.veil} />
      </View>
      {error === undefined ? (
        <MatchBanner scoreCompatibility={shot?.compatibility.score_compatibility_v2} style={styles.verdict} />
      ) : (
        <Text role="alert" style={styles.error}>
          {error || strings.somethingWentWrong}
        </Text>
      )}
    </View>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    card: {
      ...elevation[3],
      flexShrink: 1,
      margin: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    picture: {
      flexShrink: 1,
      height: 400,
      overflow: 'hidden',
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
    },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.black, opacity: 0.06, pointerEvents: 'none' },
    verdict: { backgroundColor: colors.transparent },
    error: { ...text.header4.normal, padding: spacing.large, textAlign: 'center' },
  });
