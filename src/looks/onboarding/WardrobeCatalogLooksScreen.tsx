import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLooksV4 } from '@/api/looksAPI';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { LooksFilters } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { LooksFlatList } from '../LooksFlatList';
import type { WardrobeCatalogLooksParams } from '../screens';
import { useFetchLooks } from '../useFetchLooks';

/** Outfits in the onboarding that combine the user's first garments with items of shops. */
export default function WardrobeCatalogLooksScreen({ route }: ScreenProps<WardrobeCatalogLooksParams>) {
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const list = useFetchLooks({ look_filter: LooksFilters.WARDROBE_CATALOG_V2 }, false, getLooksV4);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitsView, { fromScreen: 'onboarding' }), []);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <NavBar title={strings.wardrobeCatalogLooks_title} />
      <LooksFlatList list={list} isLight hideSectionHeader />
      <LargeButton
        text={strings.continue}
        onPress={route.params.onContinue}
        style={[styles.button, { marginBottom: bottom + 16 }]}
      />
    </View>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    button: { marginHorizontal: spacing.medium, marginTop: spacing.extraSmall },
  });
