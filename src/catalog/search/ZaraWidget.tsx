import { StyleSheet, View } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { usePSCompleted } from '@/navigation/guards';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { WebWidgetSource } from '@/stylist/flows';
import { HangerCircle } from '@/stylist/HangerCircle';
import { useAIStylistV2Context } from '@/stylist/useAIStylistV2Context';
import { Icon } from '@/ui/icons/Icon';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Leads to the one shop that users search for by name. Its items aren't in the catalog, so its own site opens. */
export function ZaraWidget() {
  const styles = useStyles(cardStyles);
  const { widgetStores } = useHandbooksContext();
  const { setFlow } = useAIStylistV2Context();
  const { ifPSCompleted } = usePSCompleted();
  const { navigate } = useTypedNavigation();
  const shop = widgetStores.find(({ title }) => title === 'Zara');
  if (!shop) return null;
  const { link, title: shopTitle, name: switchKey } = shop;
  function open() {
    const source = WebWidgetSource.webWidget;
    setFlow(source);
    ifPSCompleted(() => navigate(ScreenNames.webWidgetShop, { link, shopTitle, switchKey, source }));
  }
  return (
    <JitterTouchableOpacity onPress={open} style={styles.card}>
      <View style={styles.row}>
        <RetryableImage source={{ uri: shop.icon_url }} style={styles.logo} />
        <View style={styles.texts}>
          <Text style={styles.title}>{strings.zaraWidget_title}</Text>
          <Text style={styles.text}>
            {strings.zaraWidget_text1}
            <HangerCircle />
            {strings.zaraWidget_text2}
          </Text>
        </View>
      </View>
      <View style={styles.button}>
        <Text style={styles.buttonText}>{strings.zaraWidget_button}</Text>
        <Icon name="arrow" size={20} color={styles.buttonText.color} />
      </View>
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.medium,
      marginBottom: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.gray25,
    },
    row: { flexDirection: 'row', gap: spacing.small },
    logo: { width: 44, height: 44, borderRadius: 22 },
    texts: { flex: 1, gap: spacing.ultraSmall },
    title: text.header4.normal,
    text: text.paragraph1.normal,
    button: {
      height: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.extraSmall,
      borderRadius: 22,
      backgroundColor: colors.black,
    },
    buttonText: { ...text.paragraph1.normal, fontWeight: '600', color: colors.white },
  });
