import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ClothingItem, UserClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDay } from '@/telemetry/pushTags';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  /** The item that the outfits are made with. */
  item: ClothingItem | UserClothingItem;
  /** Precedes the name of the event that a press sends. */
  eventPrefix?: string;
  fromScreen?: string;
  /** For the result of a check: the button lies in the lower right corner of the element around it. */
  isOnMatchResult?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Opens outfits made with the item. Show it only if `look_gen_available` says that there can be some. */
export function ViewOutfitsButton({ item, eventPrefix = '', fromScreen, isOnMatchResult, style }: Props) {
  const styles = useStyles(buttonStyles);
  const { push } = useTypedNavigation();
  const sendTag = useSendTagOncePerDay(OneSignalTags.lastPressViewGeneratedOutfits);
  function open() {
    KivAnalytics.sendEvent(eventPrefix + AnalyticsEventsEnum.itemViewOutfits, { from_screen: fromScreen });
    sendTag();
    push(ScreenNames.recommendationsView, { item });
  }
  return (
    <JitterTouchableOpacity onPress={open} style={[styles.pill, isOnMatchResult && styles.over, style]}>
      <Text style={styles.text}>{isOnMatchResult ? strings.chat_looksFromDescription : strings.viewOutfits}</Text>
      <Icon name="generateOutfits" size={18} />
    </JitterTouchableOpacity>
  );
}

const buttonStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    pill: {
      height: 36,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.semiSmall,
      paddingHorizontal: spacing.medium,
      borderRadius: 18,
      backgroundColor: colors.lightPurple,
    },
    over: { position: 'absolute', right: spacing.medium, bottom: spacing.medium },
    text: text.paragraph1.bold,
  });
