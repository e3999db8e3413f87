import { ScrollView, StyleSheet, View } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { isAndroid } from '@/device/platform';
import { strings } from '@/i18n/strings';
import { usePSCompleted } from '@/navigation/guards';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { OneSignalTags, useSendTagOncePerDay } from '@/telemetry/pushTags';
import { Icon } from '@/ui/icons/Icon';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { HangerCircle } from '../HangerCircle';
import { useOpenWidgetStore } from '../useOpenWidgetStore';

const amount = 8;
/** Shops whose sites don't work on Android phones, by their index in the list. */
const notOnAndroid = [5, 7];

/** Explains the check of garments on shops' own sites, and opens the first of these shops. */
export function WidgetGuideCard() {
  const styles = useStyles(cardStyles);
  const { widgetStores } = useHandbooksContext();
  const { navigate } = useTypedNavigation();
  const { isPSCompleted } = usePSCompleted();
  const openStore = useOpenWidgetStore();
  const sendTag = useSendTagOncePerDay(OneSignalTags.lastOpenWebViewStore);
  const stores = widgetStores.slice(0, amount).filter((_, place) => !isAndroid || !notOnAndroid.includes(place));
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.title}>{strings.widgetGuideCard_online}</Text>
        <JitterTouchableOpacity onPress={() => navigate(ScreenNames.webWidgetOnlineShops)} style={styles.all}>
          <Text style={styles.allText}>{strings.widgetGuideCard_openAll}</Text>
          <Icon name="forward" size={14} color={styles.allText.color} />
        </JitterTouchableOpacity>
      </View>
      <Text style={styles.text}>
        {strings.widgetGuideCard_text1_1}
        <HangerCircle />
        {strings.widgetGuideCard_text1_2}
      </Text>
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.stores}
      >
        {stores.map((store) => (
          <JitterTouchableOpacity
            key={store.store_id}
            onPress={() => {
              if (isPSCompleted) sendTag(); // for other users the shop doesn't open
              openStore(store);
            }}
            style={styles.store}
          >
            <RetryableImage source={{ uri: store.icon_url }} style={styles.logo} />
            <Text numberOfLines={1} style={styles.name}>
              {store.title}
            </Text>
          </JitterTouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.gray25,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: text.header3.normal,
    all: { width: 60, height: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
    allText: { ...text.paragraph1.normal, color: colors.gray6 },
    text: text.paragraph1.normal,
    stores: { gap: spacing.medium },
    store: { width: 64, alignItems: 'center', gap: spacing.ultraSmall },
    logo: { width: 64, height: 64, borderRadius: 32 },
    name: text.paragraph2.normal,
  });
