import { setStringAsync } from 'expo-clipboard';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { usePagedList } from '@/api/usePagedList';
import { openWebPage } from '@/device/webPages';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { Icon } from '@/ui/icons/Icon';
import { NavBar } from '@/ui/NavBar';
import { PagedList } from '@/ui/PagedList';
import { PageEnd } from '@/ui/PageScroll';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { CatalogParams } from '../screens';
import { getCoupons, type PartnerCoupon } from './coupons';

/** One shop's offers, with their codes to copy. */
export default function CouponsScreen({ route }: ScreenProps<CatalogParams['coupons']>) {
  const { title, partner_id } = route.params;
  const styles = useStyles(pageStyles);
  const load = useCallback(
    async (_: number, signal: AbortSignal) => {
      const items = await getCoupons(partner_id, signal);
      return items && { items, totalCount: items.length };
    },
    [partner_id],
  );
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={title} />
      <PagedList
        {...usePagedList(load)}
        keyOf={({ coupon_id }) => coupon_id}
        renderItem={(coupon) => <Coupon coupon={coupon} />}
        footer={<PageEnd />}
      />
    </SafeAreaView>
  );
}

function Coupon({ coupon: { description, coupon_code, offer_url } }: { coupon: PartnerCoupon }) {
  const styles = useStyles(pageStyles);
  return (
    <View style={styles.coupon}>
      <JitterTouchableOpacity role="link" onPress={() => openWebPage(offer_url)} style={styles.offer}>
        <Text style={styles.description}>{description || strings.promocodes_sale}</Text>
        <Icon name="arrowUpRight" size={18} />
      </JitterTouchableOpacity>
      {coupon_code && (
        <JitterTouchableOpacity onPress={() => void setStringAsync(coupon_code)} style={styles.code}>
          <Text numberOfLines={1} style={styles.codeText}>
            {coupon_code}
          </Text>
          <Text style={styles.copy}>{strings.promocodes_copyPromocode}</Text>
          <Icon name="copy" size={18} />
        </JitterTouchableOpacity>
      )}
    </View>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    coupon: { padding: spacing.mediumPlus, borderTopWidth: 1, borderTopColor: colors.gray1 },
    offer: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    description: { ...text.paragraph1.normal, flex: 1, color: colors.darkGray },
    code: {
      height: 50,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.extraSmall,
      marginTop: spacing.extraSmall,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.small,
      backgroundColor: colors.gray1,
    },
    codeText: { ...text.header4.normal, flex: 1 },
    copy: text.paragraph2.normal,
  });
