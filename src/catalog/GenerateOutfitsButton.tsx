import { StyleSheet } from 'react-native';
import type { ClothingItem, UserClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDay } from '@/telemetry/pushTags';
import { Frost } from '@/ui/Frost';
import { Icon } from '@/ui/icons/Icon';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  clothingItem?: ClothingItem;
  /** A garment of the user's own, instead of an item of a shop. */
  garment?: UserClothingItem;
  /** By default, opens the outfits made for the item. */
  onPress?: () => void;
}

/** In the corner of a card: shows outfits with this item. Hidden if no outfits can be made with it. */
export function GenerateOutfitsButton({ clothingItem, garment, onPress }: Props) {
  const item = clothingItem ?? garment;
  const styles = useStyles(buttonStyles);
  const { catalogV3 } = useExperiments();
  const { push } = useTypedNavigation();
  const sendTag = useSendTagOncePerDay(OneSignalTags.lastPressViewGeneratedOutfits);
  function openOutfits() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.itemViewOutfitsButton);
    sendTag();
    push(ScreenNames.recommendationsView, { item, itemFromPersonalWardrobe: Boolean(garment) });
  }
  if (!onPress && !item?.look_gen_available) return null;
  return (
    <JitterTouchableOpacity
      aria-label={strings.viewOutfits}
      hitSlop={{ top: 50, bottom: 50 }}
      onPress={onPress ?? openOutfits}
      style={[styles.button, catalogV3.value && styles.onPicture]}
    >
      {catalogV3.value && <Frost intensity={30} color="#FFFFFFB3" borderRadius={18} />}
      <Icon name="generateOutfits" size={20} />
    </JitterTouchableOpacity>
  );
}

const buttonStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      right: 8,
      bottom: 8,
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: colors.white,
    },
    onPicture: { backgroundColor: 'transparent' },
  });
