import { View } from 'react-native';
import { userClothingItemsAPI } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, rememberPlace, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { showError } from '@/state/events';
import { MatchBanner } from '@/stylist/MatchBanner';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import { useStyles } from '@/ui/useStyles';
import type { ChatMessage } from '../messages';
import { messageStyles } from './messageStyles';

type Props = { compatibility: NonNullable<ChatMessage['context']>['compatibility_info'] };

/** The stylist's verdict on a garment. A press opens the garment's page. */
export function MatchMessage({ compatibility }: Props) {
  const styles = useStyles(messageStyles);
  const navigation = useTypedNavigation();
  const garment = compatibility?.user_clothing_item_id;

  async function open(clothing_item_id: number) {
    const isStillHere = rememberPlace();
    const fromScreen = getCurrentRoute(navigation)?.name;
    const item = await userClothingItemsAPI.getUserShotByClothingItemId({
      clothing_item_id,
      with_style_formula: false,
    });
    if (!isStillHere()) return;
    // the chat still refers to the garment, so closing its page must not delete it
    if (item) navigation.push(ScreenNames.wardrobeClothingCard, { item, fromScreen, preventDeletingOnLeave: true });
    else showError(strings.badConnection2);
  }
  return (
    <View style={styles.messageContainer}>
      <JitterTouchableOpacity onPress={garment ? () => void open(garment) : undefined}>
        <MatchBanner scoreCompatibility={compatibility} />
      </JitterTouchableOpacity>
    </View>
  );
}
