import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Partner } from '@/api/handbooks';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  partner: Partner;
  /** By default, opens the shop's items. */
  onPress?: () => void;
  withShopNames?: boolean;
  /** Overrides the style of the round frame. */
  style?: StyleProp<ViewStyle>;
}

/** The round logo of a shop. */
export function PartnerItem({ partner, onPress, withShopNames, style }: Props) {
  const styles = useStyles(partnerStyles);
  const { navigate } = useTypedNavigation();
  const uri = partner.static_resource?.[0]?.uri;
  function openShop() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.catalogClickShopByStore);
    navigate(ScreenNames.newCatalogFlatList, {
      title: partner.title,
      catalogType: CatalogType.basic,
      filtersForExactCatalogType: { partner_ids: [partner.partner_id] },
    });
  }
  return (
    <Touchable aria-label={partner.title} onPress={onPress ?? openShop} style={styles.item}>
      <View style={[styles.frame, style]}>{uri && <Image source={uri} alt="" style={styles.picture} />}</View>
      {withShopNames && (
        <Text numberOfLines={1} style={styles.name}>
          {partner.title}
        </Text>
      )}
    </Touchable>
  );
}

const partnerStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    item: { alignItems: 'center', gap: spacing.extraSmall },
    frame: { width: 92, height: 92, borderRadius: 46, overflow: 'hidden', backgroundColor: colors.semiTransparent },
    picture: { width: '100%', height: '100%' },
    name: { ...text.paragraph2.normal, maxWidth: 92 },
  });
