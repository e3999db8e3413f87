import { ScrollView, StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import type { CatalogFilters } from '@/api/catalogAPI';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { touchSlop } from '@/ui/touchSlop';
import { useStyles } from '@/ui/useStyles';
import { useBrands } from '../useBrands';
import { useCatalogContext } from '../useCatalogContext';
import { useMainFiltersControlsContext } from '../useMainFiltersControlsContext';

/**
 * Chips for the filters of a list. The user can remove brands and shops here. If the list itself is about certain
 * brands or shops, there are no chips for them.
 */
export function AppliedFilters({ own }: { own: CatalogFilters }) {
  const { brands } = useBrands();
  const { partners } = useHandbooksContext();
  const { filters } = useAccountContext();
  const { allFilters, setAllFilters } = useCatalogContext();
  const { allControls, setAllControls } = useMainFiltersControlsContext();

  const titles = {
    brand_ids: new Map(brands.map(({ brand_id, title }) => [brand_id, title])),
    partner_ids: new Map(partners.map(({ partner_id, title }) => [partner_id, title])),
  };
  function remove(key: keyof typeof controls, id: number) {
    const without = (ids: Iterable<number>) => [...ids].filter((one) => one !== id);
    setAllControls({ [controls[key]]: new Set(without(allControls[controls[key]])) });
    setAllFilters({ [key]: without(allFilters[key] ?? []) });
  }
  const chipsOf = (key: keyof typeof controls) =>
    (own[key] === undefined ? (allFilters[key] ?? []) : []).map((id) => (
      <Chip key={`${key}${id}`} text={titles[key].get(id)} onRemove={() => remove(key, id)} />
    ));

  const chips = [
    filters.plus_size && <Chip key="size" text={strings.appliedFilters_plusSize} />,
    ...chipsOf('brand_ids'),
    ...chipsOf('partner_ids'),
  ].filter(Boolean);
  if (chips.length === 0) return null;
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={styles.frame}
      contentContainerStyle={styles.row}
    >
      {chips}
    </ScrollView>
  );
}

const controls = { brand_ids: 'brandsControl', partner_ids: 'partnersControl' } as const;

function Chip({ text, onRemove }: { text?: string; onRemove?: () => void }) {
  const look = useStyles(chipStyles);
  if (!text) return null;
  return (
    <View style={look.chip}>
      <Text style={look.text}>{text}</Text>
      {onRemove && (
        <Touchable aria-label={`${strings.close} ${text}`} hitSlop={touchSlop(17)} onPress={onRemove}>
          <Icon name="close" size={17} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 0 },
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
});

const chipStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.extraSmall,
      height: 36,
      paddingHorizontal: spacing.small,
      borderRadius: borderRadius.round,
      backgroundColor: colors.grayish,
    },
    text: text.paragraph1.normal,
  });
