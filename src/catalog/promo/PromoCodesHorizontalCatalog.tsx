import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useLatest } from '@/api/latest';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { useShared } from '@/state/sharedState';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { countCoupons, getCoupons, newCoupons, type PartnerCoupon } from './coupons';

/** The shops' offers in a row, and the number of new ones. Renders nothing if there are none. */
export function PromoCodesHorizontalCatalog() {
  const styles = useStyles(offerStyles);
  const { catalogShops } = useExperiments();
  const { partners } = useHandbooksContext();
  const navigation = useTypedNavigation();
  const coupons = useCountedCoupons();
  const newCount = useShared(newCoupons);
  if (coupons.length === 0) return null;

  function viewAll() {
    const fromScreen = getCurrentRoute(navigation)?.name;
    navigation.navigate(ScreenNames.promoNew, { promocodes: coupons, fromScreen });
    void newCoupons.change(() => 0);
  }
  function open(title: string, partner_id: number) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.promoCodeCard, { partnerName: title });
    navigation.navigate(ScreenNames.coupons, { title, partner_id });
  }
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text role="heading" style={[styles.title, catalogShops.value && styles.strong]}>
          {strings.exclusiveOffers}
        </Text>
        {newCount ? <Text style={styles.badge}>{newCount}</Text> : null}
        <View style={styles.room} />
        <JitterTouchableOpacity onPress={viewAll} hitSlop={14}>
          <Text style={styles.action}>{strings.viewAll}</Text>
        </JitterTouchableOpacity>
      </View>
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {coupons.map(({ coupon_id, partner_id, icons }) => {
          const partner = partners.find((each) => each.partner_id === partner_id);
          if (!partner) return null;
          return (
            <JitterTouchableOpacity key={coupon_id} onPress={() => open(partner.title, partner_id)}>
              <View style={styles.picture}>
                <Image source={icons![0].uri} alt="" style={StyleSheet.absoluteFill} />
                <View style={styles.veil} />
              </View>
              <Text style={styles.name}>{partner.title}</Text>
            </JitterTouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

/** Loads the offers that have a picture, and counts the new ones. */
function useCountedCoupons() {
  const [coupons, setCoupons] = useState<PartnerCoupon[]>([]);
  const requests = useLatest();
  useEffect(() => {
    const turn = requests.start();
    void getCoupons(undefined, turn.signal).then((all) => {
      if (!all || !turn.isCurrent()) return;
      const pictured = all.filter(({ icons }) => icons?.[0]?.uri);
      setCoupons(pictured);
      void countCoupons(pictured.length);
    });
  }, [requests]);
  return coupons;
}

const offerStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    section: { marginBottom: spacing.large },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.extraSmall,
      marginBottom: spacing.small,
      paddingHorizontal: spacing.medium,
    },
    title: { ...text.header2.normal, flexShrink: 1, ...textSize(21) },
    strong: { fontWeight: '600' },
    badge: {
      ...text.paragraph2.bold,
      minWidth: 22,
      ...textSize(12, 22),
      textAlign: 'center',
      borderRadius: 11,
      overflow: 'hidden',
      color: colors.white,
      backgroundColor: colors.carnation,
    },
    room: { flex: 1 },
    action: text.paragraph1.normal,
    row: { gap: spacing.small, paddingHorizontal: spacing.medium },
    picture: { width: 155, height: 200, marginBottom: 8, borderRadius: borderRadius.small, overflow: 'hidden' },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.semiTransparent },
    name: text.paragraph1.normal,
  });
