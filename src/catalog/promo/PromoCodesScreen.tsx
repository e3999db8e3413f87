import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { api } from '@/api/api';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { type LoadPage, usePagedList } from '@/api/usePagedList';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import { PagedList } from '@/ui/PagedList';
import { PageEnd } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ShopRow } from './ShopRow';

/** All shops that have offers. */
export default function PromoCodesScreen() {
  const styles = useStyles(pageStyles);
  const { partners } = useHandbooksContext();
  const { items: ids, ...list } = usePagedList(loadShops);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.promoCodes, { fromScreen: 'promo' }), []);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.promoCodes} />
      <PagedList
        {...list}
        items={partners.filter(({ partner_id }) => ids.includes(String(partner_id)))}
        keyOf={({ partner_id }) => partner_id}
        renderItem={(partner) => <ShopRow partner={partner} />}
        footer={<PageEnd />}
      />
    </SafeAreaView>
  );
}

/** The ids of the shops with offers, all at once. */
const loadShops: LoadPage<string> = async (_, signal) => {
  const { data } = await api.get<Record<string, unknown> | null>('partners/coupons/stats', { signal });
  const items = Object.entries(data ?? {}).flatMap(([id, offers]) => (offers ? [id] : []));
  return { items, totalCount: items.length };
};

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });
