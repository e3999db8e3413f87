import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Shot } from '@/api/records';
import { usePSCompleted } from '@/navigation/guards';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { RetryableImage } from '@/ui/RetryableImage';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useGarmentName } from '@/wardrobe/useGarmentName';
import { CompatibilityDots } from './CompatibilityDots';
import { cardSize, cardWidth } from './cardSize';

/** One of the user's garments. Once the user's types are known, it shows how well the garment suits them. */
export function ShotCardWithMatch({ item: shot, style }: { item: Shot; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(cardStyles);
  const navigation = useTypedNavigation();
  const { isPSCompleted } = usePSCompleted();
  const nameOf = useGarmentName();
  const fromScreen = getCurrentRoute(navigation)?.name;
  function open() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.clickShotItemCard, { fromScreen });
    // looking at a checked garment must not delete it
    navigation.navigate(ScreenNames.wardrobeClothingCard, { item: shot, fromScreen, preventDeletingOnLeave: true });
  }
  const slices = [...shot.item.slices_info].sort((a, b) => a.width - b.width);
  const uri = slices.find(({ width }) => width > cardWidth)?.url;
  return (
    <Touchable aria-label={nameOf(shot.item)} onPress={open} style={[styles.card, style]}>
      {uri && <RetryableImage source={{ uri }} contentFit="contain" style={styles.picture} />}
      <View style={styles.veil} />
      {isPSCompleted && <CompatibilityDots compatibility={shot.compatibility} style={styles.dots} />}
    </Touchable>
  );
}

const cardStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: { ...cardSize, borderRadius: borderRadius.medium, overflow: 'hidden', backgroundColor: colors.white },
    picture: { flex: 1 },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: `${colors.black}14` },
    dots: {
      position: 'absolute',
      left: spacing.extraSmall,
      right: spacing.extraSmall,
      bottom: spacing.extraSmall,
    },
  });
