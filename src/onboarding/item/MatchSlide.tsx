import { StyleSheet, View } from 'react-native';
import type { UserClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { MatchBanner } from '@/stylist/MatchBanner';
import { useJudgedShot } from '@/stylist/useJudgedShot';
import { AlertText } from '@/ui/alerts';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { lifted } from '../parts/lifted';
import { ChosenGarment } from './ChosenGarment';

/** Shows whether the garment suits the user. */
export function MatchSlide({ garment }: { garment: UserClothingItem }) {
  const styles = useStyles(cardStyles);
  const { shot, error } = useJudgedShot(garment.image_id);
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <ChosenGarment garment={garment} />
      </View>
      {error === undefined ? (
        <MatchBanner scoreCompatibility={shot?.compatibility.score_compatibility_v2} style={styles.verdict} />
      ) : (
        <AlertText style={styles.error}>{error || strings.somethingWentWrong}</AlertText>
      )}
    </View>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      ...lifted,
      flexShrink: 1,
      margin: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    picture: { flexShrink: 1, height: 400, padding: spacing.small, alignItems: 'center' },
    verdict: { backgroundColor: colors.transparent },
    error: { ...text.header4.normal, padding: spacing.large, textAlign: 'center' },
  });
