import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { CatalogParams } from '../screens';
import { ShopRow } from './ShopRow';

/** The shops of the given offers. */
export default function PromoCodesScreenNew({ route }: ScreenProps<CatalogParams['promoNew']>) {
  const { promocodes, fromScreen } = route.params;
  const styles = useStyles(pageStyles);
  const { partners } = useHandbooksContext();
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.promoCodes, { fromScreen }), [fromScreen]);
  const ids = new Set(promocodes.map(({ partner_id }) => partner_id));
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.promoCodes} />
      <PageScroll>
        {[...ids].map((id) => {
          const partner = partners.find(({ partner_id }) => partner_id === id);
          return partner && <ShopRow key={id} partner={partner} />;
        })}
      </PageScroll>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });
