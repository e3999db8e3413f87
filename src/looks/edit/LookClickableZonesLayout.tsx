import { Animated, StyleSheet, View } from 'react-native';
import type { Look, LookItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType, LookOrigin } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { useFade } from '@/ui/motion/useFade';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { startReplacing } from '../lookChanges';
import { buttonPlaces } from './buttonPlaces';
import { useEditHint } from './EditHint';

/** Covers an outfit's picture while it is edited: a button on each item that can be replaced. */
export function LookClickableZonesLayout({ lookItem, isShown }: { lookItem: Look; isShown: boolean }) {
  const styles = useStyles(zoneStyles);
  const { push } = useTypedNavigation();
  const hint = useEditHint();
  const opacity = useFade(isShown, 300);
  if (!isShown) return null;

  function chooseAnother(item: LookItem) {
    hint.close();
    KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitClickOutfitEditItem);
    startReplacing(lookItem, item);
    const { replacement_ml_category_group_type_id, replacement_subcategory_ids } = item;
    if (lookItem.origin === LookOrigin.wardrobe) {
      push(ScreenNames.wardrobeLooksCategories, { ml_category_group_type_id: replacement_ml_category_group_type_id });
    } else {
      push(ScreenNames.newCatalogInit, {
        catalogType: CatalogType.lookItemReplace,
        filtersForExactCatalogType: { clothing_subcategory_ids: replacement_subcategory_ids },
      });
    }
  }
  const items = lookItem.items.filter(isReplaceable);
  const places = buttonPlaces(items.map(({ coordinates }) => coordinates));
  return (
    <Animated.View style={[styles.layer, { opacity }]}>
      {items.map((item, i) => (
        <View key={item.look_clothing_item_id} style={[styles.zone, placeOf(item), { justifyContent: places[i] }]}>
          <JitterTouchableOpacity
            aria-label={strings.replaceItem}
            onPress={() => chooseAnother(item)}
            style={styles.button}
          >
            <Icon name="syncing" size={18} />
          </JitterTouchableOpacity>
        </View>
      ))}
    </Animated.View>
  );
}

const isReplaceable = ({ coordinates, replacement_subcategory_ids }: LookItem) =>
  replacement_subcategory_ids?.length > 0 && [0, 1, 2, 3].every((side) => typeof coordinates?.[side] === 'number');

function placeOf({ coordinates: [left, top, right, bottom] }: LookItem) {
  const percent = (share: number) => `${100 * share}%` as const;
  return { left: percent(left), top: percent(top), width: percent(right - left), height: percent(bottom - top) };
}

const zoneStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
    zone: { position: 'absolute', alignItems: 'center', pointerEvents: 'box-none' },
    button: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.black2,
      borderRadius: borderRadius.round,
      backgroundColor: colors.white,
    },
  });
