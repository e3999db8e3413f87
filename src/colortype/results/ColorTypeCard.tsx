import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { BlackArrowButton } from '@/ui/controls/BlackArrowButton';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useColorType } from '../palettes';
import { ColorTypePortrait } from '../parts/ColorTypePortrait';

/** The name and picture of the user's color type. Once its analysis is loaded, a press opens the description. */
export function ColorTypeCard() {
  const { selectedColorTypeTask } = useAccountContext();
  const navigation = useTypedNavigation();
  const styles = useStyles(cardStyles);
  const title = useColorType()?.title;

  function readMore() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CTReadmore);
    navigation.navigate(ScreenNames.colortypeDescription);
  }

  return (
    <JitterTouchableOpacity onPress={selectedColorTypeTask ? readMore : undefined} style={styles.card}>
      <ColorTypePortrait />
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={5} style={styles.text}>
            {strings.colorTypeCommon}
          </Text>
        </View>
        <BlackArrowButton />
      </View>
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: { borderRadius: borderRadius.medium, backgroundColor: colors.grayish, overflow: 'hidden' },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small, padding: spacing.medium },
    texts: { flex: 1, gap: spacing.semiSmall },
    title: text.header1.normal,
    text: text.paragraph1.normal,
  });
