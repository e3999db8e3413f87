import { ScrollView, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useChosenNames } from './refineRows';

/** A chip for each filter of the newer catalog. It is filled while the filter is set. */
export function FilterChips() {
  const styles = useStyles(chipStyles);
  const { navigate } = useTypedNavigation();
  const { categories, stores, brands } = useChosenNames();
  const chips = [
    { text: strings.refine, source: 'root', open: () => navigate(ScreenNames.refine) },
    {
      text: strings.categories,
      source: 'categories',
      isChosen: categories.length > 0,
      open: () => navigate(ScreenNames.refineCategoriesScreen),
    },
    {
      text: strings.stores,
      source: 'shops',
      isChosen: stores.length > 0,
      open: () => navigate(ScreenNames.partnersFilter, { catalogV3: true }),
    },
    {
      text: strings.brands,
      source: 'brands',
      isChosen: brands.length > 0,
      open: () => navigate(ScreenNames.brandsFilter, { catalogV3: true }),
    },
  ];
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={styles.frame}
      contentContainerStyle={styles.row}
    >
      {chips.map(({ text, source, isChosen, open }) => {
        function press() {
          KivAnalytics.sendEvent(AnalyticsEventsEnum.catalog_filter_view, { source });
          open();
        }
        const isFirst = source === 'root';
        return (
          <JitterTouchableOpacity
            key={source}
            aria-pressed={isChosen}
            onPress={press}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            {isFirst && <Icon name="filter" size={16} />}
            <Text style={styles.text}>{text}</Text>
            {!isFirst && <Icon name="down" size={16} />}
          </JitterTouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const chipStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    frame: { flexGrow: 0, marginVertical: spacing.extraSmall },
    row: { gap: 8, paddingHorizontal: spacing.medium },
    chip: {
      height: 44,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.semiSmall,
      paddingHorizontal: 14,
      borderWidth: 1,
      borderRadius: 22,
      borderColor: `${colors.black}33`,
    },
    chosen: { borderColor: colors.grayish, backgroundColor: colors.grayish },
    text: { ...text.paragraph1.normal, fontWeight: '500' },
  });
