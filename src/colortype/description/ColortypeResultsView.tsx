import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Body } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { colortypeDescription } from '../colorTypeTexts';
import { useColorType } from '../palettes';
import { ColorTypePortrait } from '../parts/ColorTypePortrait';
import { EditColorType } from '../parts/EditColorType';
import { ScaleBar } from './ScaleBar';

/** Explains the user's color type, and where it is on the three scales of natural coloring. */
export default function ColortypeResultsView() {
  const { color_type_id } = useAccountContext();
  const styles = useStyles(pageStyles);
  const title = useColorType()?.title;
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.colorProfileDescriptionView), []);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={title}>
        <EditColorType />
      </NavBar>
      <PageScroll contentContainerStyle={styles.content}>
        <ColorTypePortrait style={styles.portrait} />
        <Body style={styles.text}>{strings.common1_2}</Body>
        <Body style={styles.text}>{colortypeDescription(color_type_id)}</Body>
        <View style={styles.scales}>
          <ScaleBar scale="temperature" colorTypeId={color_type_id} />
          <ScaleBar scale="brightness" colorTypeId={color_type_id} />
          <ScaleBar scale="lightness" colorTypeId={color_type_id} />
        </View>
      </PageScroll>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { gap: spacing.medium, padding: spacing.medium, paddingBottom: spacing.extraLarge },
    portrait: {
      borderRadius: borderRadius.medium,
      borderWidth: StyleSheet.hairlineWidth, // for pictures that end in a white color
      borderColor: colors.gray32,
      overflow: 'hidden',
    },
    text: { fontWeight: '400', ...textSize(16, 20) },
    scales: { gap: 23, marginTop: 28 - spacing.medium },
  });
