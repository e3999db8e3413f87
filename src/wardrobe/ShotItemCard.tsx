import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Shot } from '@/api/records';
import { createdAtFormatShort } from '@/general/dayName';
import { strings } from '@/i18n/strings';
import { usePSCompleted } from '@/navigation/guards';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CornerButton } from './parts/CornerButton';
import { GarmentPicture } from './parts/GarmentPicture';
import { deleteShot, keepShot } from './parts/keepShot';
import { texts } from './parts/texts';
import { useShot } from './shots';
import { useCategoryName } from './useGarmentName';

type Props = {
  item: Shot;
  width?: number;
  showDelete?: boolean;
  /** Shows whether the garment suits the user instead of the photo's date, as soon as the user's types are known. */
  withMatchResult?: boolean;
  /** The garment isn't deleted when its page closes, even if it isn't in the closet. */
  preventDeletingOnLeave?: boolean;
  /** Called when the garment was put into the closet, taken out of it, or deleted. */
  onChange?: () => void;
};

/** A garment that the user has photographed, in the closet or not. */
export function ShotItemCard({ item, width = 160, showDelete = true, withMatchResult, ...props }: Props) {
  const styles = useStyles(cardStyles);
  const navigation = useTypedNavigation();
  const categoryName = useCategoryName();
  const shot = useShot(item.image_id) ?? item;
  const hasVerdict = usePSCompleted().isPSCompleted && withMatchResult;
  const [isBusy, setIsBusy] = useState(false);
  const { is_liked, ml_category, time_created } = shot.item;
  const category = categoryName(ml_category);
  const createdAt = time_created ? createdAtFormatShort(1000 * time_created) : '';
  const isMatch = shot.compatibility.score_compatibility_v2?.match === true;

  const fromScreen = getCurrentRoute(navigation)?.name;
  function open() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.clickShotItemCard, { fromScreen });
    const { preventDeletingOnLeave } = props;
    navigation.navigate(ScreenNames.wardrobeClothingCard, { item: shot, fromScreen, preventDeletingOnLeave });
  }
  async function run(change: () => Promise<unknown>) {
    setIsBusy(true);
    if (await change()) props.onChange?.();
    setIsBusy(false);
  }
  function turn() {
    const { addWardrobeShotItemCard, removeWardrobeShotItemCard } = AnalyticsEventsEnum;
    KivAnalytics.sendEvent(is_liked ? removeWardrobeShotItemCard : addWardrobeShotItemCard, { fromScreen });
    void run(() => keepShot(shot, !is_liked));
  }
  function remove() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.deleteShotItemCard);
    void run(() => deleteShot(shot.image_id));
  }

  return (
    <View style={[{ width }, isBusy && styles.busy]}>
      <JitterTouchableOpacity disabled={isBusy} onPress={open}>
        <GarmentPicture item={shot.item} width={width} />
        <Text numberOfLines={1} style={styles.first}>
          {hasVerdict ? (isMatch ? texts.match : texts.noMatch) : category}
        </Text>
        <Text numberOfLines={1} style={styles.second}>
          {hasVerdict ? category : createdAt}
        </Text>
      </JitterTouchableOpacity>
      <View style={[styles.buttons, { width, height: 1.35 * width }]}>
        {showDelete && (
          <CornerButton icon="bin" label={strings.editShotScreen_delete} corner="bottomLeft" onPress={remove} />
        )}
        <CornerButton icon="hanger" label={strings.addToWardrobe} corner="bottomRight" isOn={is_liked} onPress={turn} />
      </View>
    </View>
  );
}

const cardStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({
    busy: { opacity: 0.7 },
    buttons: { position: 'absolute', pointerEvents: 'box-none' },
    first: { ...text.paragraph1.normal, fontWeight: '500', marginTop: 8 },
    second: { ...text.paragraph1.normal, color: colors.darkGray, marginTop: 6 },
  });
