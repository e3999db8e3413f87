import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Look } from '@/api/records';
import { crashReports } from '@/device/crashReports';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Image } from '@/ui/Image';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Page } from './pages';

const amount = 5;

type Props = { looks: Look[]; completeService: () => void };

/** Five outfits for the user. If there aren't exactly five, the animation ends at once. */
export function Looks({ looks, completeService }: Props) {
  const styles = useStyles(lookStyles);
  const report = useEffectEvent(() => {
    if (looks.length === amount) return KivAnalytics.sendEvent(AnalyticsEventsEnum.magic_outfits_view);
    crashReports.message('insufficient_magic_outfits', { amountOfLooks: looks.length });
    completeService();
  });
  useEffect(() => report(), []);

  const row = (from: number, to: number) => (
    <View style={styles.row}>
      {looks
        .slice(from, to)
        .filter(({ generate_context }) => generate_context.state === 'SUCCESS')
        .map(({ look_id, preview }) => (
          <Image key={look_id} source={preview.slices_info[2]?.url} contentFit="contain" style={styles.look} />
        ))}
    </View>
  );
  return (
    <Page
      title={strings.looks_outfitsLogo}
      promise={[strings.looks_notificationBannerLooks, strings.looks_notificationTextEnd]}
    >
      {row(0, 3)}
      {row(3, amount)}
    </Page>
  );
}

const lookStyles = ({ borderRadius }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'center', columnGap: 4 },
    look: { width: 164, height: 188, borderWidth: 1, borderColor: '#2727271A', borderRadius: borderRadius.extraSmall },
  });
