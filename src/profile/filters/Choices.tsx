import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BrandsImages } from '@/onboarding/BrandsImages';
import type { IProfileFiltersEnum } from '@/state/enums';
import { Select, SelectType } from '@/ui/controls/Select';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { PagedList } from '@/ui/PagedList';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { type Choice, useChoices } from './useChoices';

type Value = Choice['value'];

interface Props {
  filter: Exclude<IProfileFiltersEnum, 'season'>;
  /** A list for filters that take several options. */
  chosen: Value | Value[] | null | undefined;
  onChange: (chosen: Value | Value[]) => void;
}

/** The index of the brands that stand for a price tier group, by the group's id. */
const brandsOf: Record<number, number> = { 1: 0, 3: 1, 4: 2 };

/** The options of a filter. A filter with many options has a search; options that the search hides stay chosen. */
export function Choices({ filter, chosen, onChange }: Props) {
  const choices = useChoices(filter);
  const [wanted, setWanted] = useState('');
  const { spacing } = useTheme();
  const styles = useStyles(listStyles);
  const takesMany = filter === 'look_style_ids' || filter === 'excluded_subcategory_ids';
  const all = Array.isArray(chosen) ? chosen : [];

  function choose(value: Value) {
    if (!takesMany) onChange(value);
    else onChange(all.includes(value) ? all.filter((other) => other !== value) : [...all, value]);
  }

  return (
    <>
      {filter === 'excluded_subcategory_ids' && <SearchInput onChangeText={setWanted} style={styles.search} />}
      <PagedList
        items={choices.filter(({ title }) => title.toLowerCase().includes(wanted.toLowerCase()))}
        keyOf={({ value }) => String(value)}
        renderItem={({ value, title }) => (
          <Select
            rounded
            text={title}
            type={takesMany ? SelectType.select : SelectType.radio}
            isActive={takesMany ? all.includes(value) : value === chosen}
            onSelect={() => choose(value)}
            brandIcons={filter === 'price_tier_group_id' && <BrandsImages optionId={brandsOf[Number(value)]} />}
          />
        )}
        rowGap={spacing.extraSmall}
        inset={spacing.medium}
        contentContainerStyle={styles.list}
      />
    </>
  );
}

const listStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    search: { marginHorizontal: spacing.medium, marginTop: spacing.small },
    list: { paddingTop: spacing.medium },
  });
